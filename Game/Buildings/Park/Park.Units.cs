namespace Game;

// What can be bought in the park: where it works and what one sees of it, its number and its icon.

public sealed partial class Park
{
    private static readonly Vector3 FirstTree = Furniture.TreeCorners[0];

    private BuildUnit[] ForSale((Node Thing, ParkSeat[] Seats)[] family, (Node Thing, ParkSeat[] Seats)[] noble) =>
    [
        new(BuildUnitId.ParkCivilianSeatNumber) { Places = Places(family), Opened = place => civilianSeats.Add(place.Find<ParkSeat>()!) },
        new(BuildUnitId.ParkVIPSeatNumber)
        {
            Places = Places(noble),
            Opened = place => vipSeats.Add(place.Find<ParkSeat>()!),
            Camera = new(1, orthoSize: 12, Offset: new(5, 0, -3)),
        },
        new(BuildUnitId.ParkCivilianIncome) { At = new(0, 0, Gate), Camera = new(1, orthoSize: 10, Offset: new(4, 0, -4)) },
        new(BuildUnitId.ParkTime)
        {
            At = Swings, Camera = new(1, orthoSize: 11, Offset: new(4, 0, -4)),
            Children =
            [
                new SeatSign(Icons.ParkCivilianSeatNumber, () => $"{NowCivilianNumber}/{MaxCivilianNumber}")
                {
                    At = new Vector3(Furniture.ParkWidth / 2, 0.4f, Gate) - Swings, IsShort = () => IsFull,
                },
            ],
        },
        new(BuildUnitId.ParkDecoration)
        {
            At = FirstTree, evolveModels = Steps(Furniture.ParkTrees, trees => new Scenery(trees) { At = -FirstTree }),
            Camera = new(1, orthoSize: 13, Offset: new(4, 0, -4)),
        },
    ];

    private static Seat Places((Node Thing, ParkSeat[] Seats)[] rides) => new([.. rides.SelectMany(ride => ride.Seats).Select(seat => seat.Node)]);
}

public static partial class BuildUnitId
{
    public const int
        ParkVIPSeatNumber = 180101, ParkVIPIncome = 180201, ParkCivilianSeatNumber = 180301, ParkCivilianIncome = 180401, ParkTime = 180501,
        ParkDecoration = 180601;
}

public static partial class Icons
{
    public static readonly Icon
        ParkVIPSeatNumber = new(BenchShape + $"<path d='M20 20V4l6 5 6-7 6 7 6-5v16z' fill='#ffc93c' {Pen}/>"),
        ParkVIPIncome = new($"<path d='M21 20V4l6 5 6-7 6 7 6-5v16z' fill='#ffc93c' {Pen}/><g transform='translate(0 10)'>{Note1}</g>"),
        ParkCivilianSeatNumber = new(BenchShape),
        ParkCivilianIncome = new(BenchShape + MoneyMark),
        ParkTime = new($"<path d='M32 30V12M32 12c-7-7-15-3-16 6M32 12c7-7 15-3 16 6' stroke='#4cc3ee' stroke-width='5' stroke-linecap='round' fill='none'/><path d='M6 40h52c-2 12-12 18-26 18S8 52 6 40z' fill='#d9c7a8' {Pen}/><ellipse cx='32' cy='40' rx='26' ry='6' fill='#a8eaff' {Pen}/><path d='M24 27h16l-3 13H27z' fill='#d9c7a8' {Pen}/>{TimeMark}"),
        ParkDecoration = new(TreeShape + MoneyMark);
}
