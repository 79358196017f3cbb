namespace Game;

// What can be bought in the live house: where it works and what one sees of it, its number and its icon.

public sealed partial class LiveHouse
{
    private static readonly Vector3 BehindBar = new(-0.35f, 0, 0.2f);

    private static readonly LevelCamera StageView = new(1, orthoSize: 11, Offset: new(3, 0, -5));

    private readonly Model beer = new(Furniture.Beer) { Active = false, Node = { Scale = 0.64f } };

    private BuildUnit[] ForSale =>
    [
        .. SofaPlaces.Select((sofa, i) => new BuildUnit(BuildUnitId.LiveHouseSeatingNumber1 + i)
        {
            Places = new Seat(new LiveHouseSeat([.. Enumerable.Range(0, 4).Select(place => new Vector3(SeatApart * (place - 1.5f), 0, OnSofa))])
            {
                At = sofa.At, Yaw = sofa.Yaw, Pour = () => supply.Pour(),
            }),
            Opened = seat => civilianSeats.Add(seat.Find<LiveHouseSeat>()!),
        }),
        new(BuildUnitId.LiveHouseShowTime)
        {
            Children = [new SeatSign(Icons.LiveHouseSeatingNumber, () => SeatNumber) { At = new(Width / 2, 0.4f, -Depth / 2), IsShort = () => IsFull }],
        },
        new(BuildUnitId.LiveHouseWineIncome)
        {
            Places = new Seat(new Node { At = Bar + Furniture.OpenCask, Children = [beer] }), Opened = OpenBar,
            Camera = new(1, orthoSize: 11, Offset: new(2, 0, -4)),
        },
        new(BuildUnitId.LiveHouseWineTransporter)
        {
            Places = new Seat([.. Enumerable.Range(0, 3).Select(i => new Node { At = new(1 + 0.75f * i, 0, -4) })]), Opened = supply.Hire,
        },
        new(BuildUnitId.LiveHouseIncomeDecoration1)
        {
            At = StagePlaces[5], evolveModels = [() => new Musician(Notables.Band[5], "Saxophone", () => liveHouseType, Furniture.Saxophone) { Yaw = 180 }],
            Camera = StageView,
        },
        new(BuildUnitId.LiveHouseIncomeDecoration2)
        {
            At = StagePlaces[4],
            evolveModels = Steps(Furniture.StageOrgans, organ => new()
            {
                Children =
                [
                    new Scenery(organ) { At = new(0, 0, -0.45f) },
                    new Musician(Notables.Band[4], "Organ", () => liveHouseType) { Yaw = 180 },
                ],
            }),
            Camera = StageView,
        },
    ];

    private void OpenBar(Node cask)
    {
        beer.Active = true;
        cask.Add(new SeatSign(Icons.OktoberfestBeer, () => supply.CapacityText) { At = 2.5f * Vector3.UnitY, IsShort = () => supply.Beers == 0 });
        var keeper = CharacterManager.Instance.CreateCharacter(default, CharacterType.CanteenCooker);
        keeper.Stand(Vector3.Transform(Bar + BehindBar, Node.World), Vector3.UnitX);
        keeper.PlayAnimation("Talk1");
    }

    public override void UnitUpGrade(int id, int unitLevel)
    {
        if (!supply.HoldsBack(id)) base.UnitUpGrade(id, unitLevel);
    }
}

public static partial class BuildUnitId
{
    public const int
        LiveHouseSeatingNumber1 = 130101, LiveHouseSeatingNumber2 = 130102, LiveHouseSeatingNumber3 = 130103, LiveHouseSeatingNumber4 = 130104,
        LiveHouseSeatingNumber5 = 130105, LiveHouseSeatingNumber6 = 130106, LiveHouseShowTime = 130201, LiveHouseWineIncome = 130301,
        LiveHouseWineTransporter = 130401, LiveHouseIncomeDecoration1 = 130501, LiveHouseIncomeDecoration2 = 130502;
}

public static partial class Icons
{
    public static readonly Icon
        LiveHouseSeatingNumber = new($"<path d='M20 26L12 58M44 26l8 32M17 46h30' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M20 26L12 57M44 26l8 31M17 46h30' stroke='#c98b52' stroke-width='3.5' stroke-linecap='round'/><ellipse cx='32' cy='20' rx='23' ry='10' fill='#e2574c' {Pen}/><path d='M17 18c3-3 8-4 12-4' stroke='#ffa79b' stroke-width='4.5' stroke-linecap='round' fill='none'/>"),
        LiveHouseShowTime = new($"<path d='M10 14c14-8 30-8 44 0 1 24-6 42-22 45C16 56 9 38 10 14z' fill='#ffc93c' {Pen}/><path d='M17 25c3-4 8-4 11 0M36 25c3-4 8-4 11 0M21 38c6 9 16 9 22 0z' {Open}/>{TimeMark}"),
        LiveHouseWineIncome = new(BeerShape + MoneyMark),
        LiveHouseWineTransporter = new(CartShape + $"<g transform='translate(22 -1) scale(.44)'>{BeerShape}</g>"),
        LiveHouseIncomeDecoration = new($"<path d='M18 10l32-7v29h-7V15l-18 4v24h-7z' fill='#a98bd0' {Pen}/><ellipse cx='15' cy='43' rx='10' ry='7.5' fill='#7e5aa6' {Pen}/><ellipse cx='40' cy='31' rx='10' ry='7.5' fill='#7e5aa6' {Pen}/>{MoneyMark}");
}
