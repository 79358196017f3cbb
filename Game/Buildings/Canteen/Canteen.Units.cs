namespace Game;

// What can be bought in the canteen: where it works and what one sees of it, its number and its icon.

public sealed partial class Canteen
{
    private BuildUnit[] ForSale =>
    [
        new(BuildUnitId.CanteenCookIncome) { evolveModels = Steps(Furniture.Tables, table => Tables(table)) },
        new(BuildUnitId.CanteenSeatingNumber)
        {
            Places = new Seat(TablePlaces.Select(place => new CanteenSeat { At = place })), Covered = Tables(Furniture.CoveredTable), Opened = OpenTable,
        },
        new(BuildUnitId.CanteenCookNumber)
        {
            Places = new Seat(StationPlaces.Select(x => new CanteenCookSeat { At = new(x, 0, StoveLine) })), Covered = Kitchen(Furniture.CoveredStove),
            Opened = OpenStation, Camera = new(1, orthoSize: 14, Offset: new(4, 0, 0)),
        },
        new(BuildUnitId.CanteenWineIncome)
        {
            At = new(BeerPlace, 0, -1.6f),
            levelHide = new Scenery(Furniture.Dresser),
            level0 = new Scenery(Furniture.BeerCounter)
            {
                Children =
                [
                    .. mugs.Select((beer, i) => new Node { At = new(0, 0.9f, i * 1.1f - 1.1f), Children = [beer] }),
                    new SeatSign(Icons.OktoberfestBeer, () => supply.CapacityText) { At = new(0, 2.5f, 0), IsShort = () => supply.Beers == 0 },
                ],
            },
        },
        new(BuildUnitId.CanteenWineTransporter)
        {
            Places = new Seat([.. Enumerable.Range(0, 3).Select(i => new Node { At = new(BeerPlace, 0, 1.2f + 0.8f * i), Yaw = 90 })]),
            Opened = supply.Hire,
        },
        new(BuildUnitId.CanteenIncomeDecoration)
        {
            At = new(7.7f, 0, -1), evolveModels = Steps(Furniture.Ovens, oven => Bakery(oven)), Camera = new(1, orthoSize: 9, Offset: new(2.3f, 0, -2.5f)),
        },
    ];
}

public static partial class BuildUnitId
{
    public const int
        CanteenCookIncome = 120101, CanteenSeatingNumber = 120201, CanteenCookNumber = 120301, CanteenWineIncome = 120401, CanteenWineTransporter = 120501,
        CanteenIncomeDecoration = 120601;
}

public static partial class Icons
{
    public static readonly Icon
        CanteenCookIncome = new(BowlShape + MoneyMark),
        CanteenSeatingNumber = new(TableShape),
        CanteenCookNumber = new(Cook),
        CanteenWineIncome = new(Bottle("#8f2f4f", "#fff6e0") + MoneyMark),
        CanteenWineTransporter = new(CartShape + $"<g transform='translate(24 -1) scale(.42)'>{BarrelShape}</g>"),
        CanteenIncomeDecoration = new(LoafShape + MoneyMark);
}
