namespace Game;

// What can be bought in the reception: where it works and what one sees of it, its number and its icon.

public sealed partial class Reception
{
    private BuildUnit[] ForSale =>
    [
        new(BuildUnitId.ReceptionNumsNumber),
        new(BuildUnitId.ReceptionIncome) { evolveModels = Steps(Furniture.ReceptionDesks, desk => Desks(desk)) },
        new(BuildUnitId.ReceptionTime),
        new(BuildUnitId.ReceptionFrequency),
        new(BuildUnitId.ReceptionIncomeDecoration)
        {
            At = new(4.2f, 0, -7.6f), evolveModels = Steps(Furniture.AngelFountains, fountain => new Scenery(fountain)),
            Camera = new(1, orthoSize: 10, Offset: new(3, 0, -3)),
        },
        new(BuildUnitId.ReceptionLimit)
        {
            Places = new Seat([.. DeskPlaces.Select(place => new Node { At = place })]), Covered = Desks(Furniture.CoveredDesk), Opened = OpenDesk,
        },
    ];
}

public static partial class BuildUnitId
{
    public const int
        ReceptionNumsNumber = 100101, ReceptionIncome = 100201, ReceptionTime = 100301, ReceptionFrequency = 100401, ReceptionIncomeDecoration = 100501,
        ReceptionLimit = 100601;
}

public static partial class Icons
{
    public static readonly Icon
        ReceptionNumsNumber = new(Nun("#3f7d6b")),
        ReceptionIncome = new(DeskShape + MoneyMark),
        ReceptionTime = new(DeskShape + TimeMark),
        ReceptionFrequency = new(Portrait("#e08a5c", "#5b3a24") + UpMark),
        ReceptionIncomeDecoration = new(FountainShape + MoneyMark),
        ReceptionLimit = new($"<path d='M11 58V14M53 58V14' stroke='#5a2f1c' stroke-width='10' stroke-linecap='round'/><path d='M11 57V14M53 57V14' stroke='#ffc93c' stroke-width='4' stroke-linecap='round'/><path d='M12 20c6 20 34 20 40 0' stroke='#5a2f1c' stroke-width='10' fill='none'/><path d='M12 20c6 20 34 20 40 0' stroke='#e2574c' stroke-width='4.5' fill='none'/><circle cx='11' cy='11' r='6' fill='#ffe28a' {Pen}/><circle cx='53' cy='11' r='6' fill='#ffe28a' {Pen}/>");
}
