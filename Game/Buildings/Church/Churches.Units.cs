namespace Game;

// What can be bought in the church: where it works and what one sees of it, its number and its icon.

public sealed partial class Churches
{
    private BuildUnit[] ForSale =>
    [
        new(BuildUnitId.ChurchesSeatingNumber)
        {
            Places = new Seat(PewPlaces.Select(place => new Pew(place, OutLane))), Covered = Pews(Furniture.CoveredPew), Opened = OpenPew,
        },
        new(BuildUnitId.ChurchesIncome) { evolveModels = Steps(Furniture.Pews, pew => Pews(pew)) },
        new(BuildUnitId.ChurchesTime) { At = new(0, 0, 4), Camera = new(1, orthoSize: 10, Offset: new(3, 0, -3)) },
        new(BuildUnitId.ChurchesIncomeDecoration)
        {
            At = Corner, evolveModels = Steps(Furniture.StainedGlass, glass => new Scenery(glass)), Camera = new(1, orthoSize: 12, Offset: new(6, 0, -6)),
        },
    ];
}

public static partial class BuildUnitId
{
    public const int
        ChurchesSeatingNumber = 110101, ChurchesIncome = 110201, ChurchesTime = 110301, ChurchesIncomeDecoration = 110401;
}

public static partial class Icons
{
    public static readonly Icon
        ChurchesSeatingNumber = new(PewShape),
        ChurchesIncome = new($"<rect x='8' y='27' width='48' height='31' rx='4' fill='#c98b52' {Pen}/><path d='M5 20h54v9H5z' fill='#9a6238' {Pen}/><path d='M23 24.500h18' stroke='#3a2116' stroke-width='4' stroke-linecap='round'/><path d='M21 37v13M15 42h12' stroke='#ffd35a' stroke-width='4.5' stroke-linecap='round'/><g transform='translate(21 -2) scale(.34)'>{Gold}</g>{MoneyMark}"),
        ChurchesTime = new(LampShape + TimeMark),
        ChurchesIncomeDecoration = new(WindowShape + MoneyMark);
}
