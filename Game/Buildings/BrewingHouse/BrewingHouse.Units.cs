namespace Game;

// What can be bought in the brewing house: where it works and what one sees of it, its number and its icon.

public sealed partial class BrewingHouse
{
    private BuildUnit[] ForSale =>
    [
        .. VesselPlaces.Select((place, i) => new BuildUnit(BuildUnitId.BrewingHouseIncome1 + i)
        {
            Places = new Seat(new BrewingHouseSeat(this, BuildUnitId.BrewingHouseIncome1 + i, place)), Covered = Vessel(Furniture.CoveredVessel, i),
            Opened = OpenVessel,
        }),
        new(BuildUnitId.BrewingHouseTime),
        new(BuildUnitId.BrewingHouseWinemaker)
        {
            Places = Homes(new(-3.2f, 0, -0.5f)), Opened = home => winemakers.Add(FarmerState.Hire(CharacterType.Winemaker, home)),
        },
        new(BuildUnitId.BrewingHouseTransporters)
        {
            Places = Homes(new(1.1f, 0, -1.3f)), Opened = HireCarrier,
            Children =
            [
                wheatWarehouseSeat,
                beerWarehouseSeat,
                new SeatSign(Icons.Of(EmojiType.Wheat), () => wheatWarehouse.CapacityText)
                {
                    At = WheatPlace + new Vector3(1.1f, 1.9f, 0.7f),
                    IsShort = () => wheatWarehouse.NowCapacity < WheatPerBatch && brewingHouseSeats.Exists(vessel => vessel.IsWaitRequiredItem),
                },
                new SeatSign(Icons.OktoberfestBeer, () => beerWarehouse.CapacityText)
                {
                    At = RackPlace + new Vector3(0, 2.5f, 0), IsShort = () => beerWarehouse.NowCapacity == 0 && !taking.IsEmpty,
                },
            ],
        },
        new(BuildUnitId.BrewingHouseIncomeDecoration)
        {
            At = new(-4.3f, 0, -5.3f), evolveModels = Steps(Furniture.BeerFountains, fountain => new Scenery(fountain)),
            Camera = new(1, orthoSize: 9, Offset: new(2, 0, -2)),
        },
    ];
}

public static partial class BuildUnitId
{
    public const int
        BrewingHouseIncome1 = 200101, BrewingHouseIncome2 = 200102, BrewingHouseIncome3 = 200103, BrewingHouseIncome4 = 200104,
        BrewingHouseIncome5 = 200105, BrewingHouseIncome6 = 200106, BrewingHouseTime = 200201, BrewingHouseWinemaker = 200301,
        BrewingHouseTransporters = 200401, BrewingHouseIncomeDecoration = 200501;
}

public static partial class Icons
{
    public static readonly Icon
        BrewingHouseIncome = new(BarrelShape + MoneyMark),
        BrewingHouseTime = new(KettleShape + TimeMark),
        BrewingHouseWinemaker = new($"{Portrait("#8c4b32", "#b0562c")}<path d='M19 43h26v16H19z' fill='#fff6e0' {Pen}/><path d='M24 43v-5M40 43v-5' {Open}/>"),
        BrewingHouseTransporters = new(CartShape + $"<g transform='translate(17 -3) scale(.34)'>{BarrelShape}</g><g transform='translate(34 -3) scale(.34)'>{BarrelShape}</g>"),
        BrewingHouseIncomeDecoration = new(BeerShape + MoneyMark);
}
