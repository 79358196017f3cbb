namespace Game;

// What can be bought in the medical room: where it works and what one sees of it, its number and its icon.

public sealed partial class MedicalRoom
{
    private BuildUnit[] ForSale =>
    [
        new(BuildUnitId.MedicalRoomBedNumber)
        {
            Places = new Seat(BedPlaces.Select(at => new MedicalBed { At = at, Yaw = 180 })),
            Covered = new Seat(BedPlaces.Select(at => new Scenery(Furniture.FoldedBed) { At = at, Yaw = 180 })),
            Opened = bed => lstMedicalBeds.Add(bed.Find<MedicalBed>()!),
            Children = [new SeatSign(Icons.Bed, () => $"{lstMedicalBeds.Count(bed => bed.seatState != SeatState.Idle)}/{lstMedicalBeds.Count}")
            {
                At = new(Width / 2, 0.5f, -Depth / 2 - 0.3f),
            }],
        },
        new(BuildUnitId.MedicalRoomIncome),
        new(BuildUnitId.MedicalRoomTime),
        new(BuildUnitId.MedicalRoomDoctor) { Places = new Seat([.. DoctorPlaces.Select(at => new Node { At = at, Yaw = 180 })]), Opened = HireDoctor },
        new(BuildUnitId.MedicalRoomHandcart)
        {
            Places = new Seat([.. CartPlaces.Select(at => new Node { At = at, Yaw = 180 })]), Opened = CreateHandcart,
            Camera = new(1, orthoSize: 11, Offset: new(9, 0, -7)),
        },
        new(BuildUnitId.MedicalRoomIncomeDecoration)
        {
            At = new(8.9f, 0, 4.4f), evolveModels = Steps(Furniture.HerbGardens, garden => new Scenery(garden)),
            Camera = new(1, orthoSize: 9, Offset: new(1.5f, 0, -2.5f)),
        },
        new(BuildUnitId.MedicalRoomCoinDecoration)
        {
            At = JarPlace, Places = new Seat(vault), Opened = _ => vault.Open(),
            evolveModels = Steps(Enumerable.Range(1, 5), _ => new CoinJar(() => vault.Filled)),
        },
    ];
}

public static partial class BuildUnitId
{
    public const int
        MedicalRoomBedNumber = 150101, MedicalRoomTime = 150201, MedicalRoomIncome = 150301, MedicalRoomDoctor = 150401, MedicalRoomHandcart = 150501,
        MedicalRoomIncomeDecoration = 150601, MedicalRoomCoinDecoration = 150701;
}

public static partial class Icons
{
    public static readonly Icon
        MedicalRoomBedNumber = new($"<path d='M6 18v38M6 46h52v10' {Open}/><rect x='8' y='30' width='50' height='17' rx='4' fill='#fff' {Pen}/><rect x='10' y='22' width='17' height='12' rx='4' fill='#bfe8f7' {Pen}/><path d='M42 33v11M36.5 38.500h11' stroke='#e2574c' stroke-width='5' stroke-linecap='round'/>"),
        MedicalRoomTime = new(DripShape + TimeMark),
        MedicalRoomIncome = new(DripShape + MoneyMark),
        MedicalRoomDoctor = new($"{Portrait("#ffffff", "#5b3a24")}<path d='M22 42c0 10 4 12 10 12s10-2 10-12' stroke='#3b8fd0' stroke-width='4' fill='none'/><path d='M17 13h30v8H17z' fill='#fff' {Pen}/><path d='M32 13.500v7M28.5 17h7' stroke='#e2574c' stroke-width='3.5'/>"),
        MedicalRoomHandcart = new($"<path d='M3 27h58' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M4 27h56' stroke='#c98b52' stroke-width='3.5' stroke-linecap='round'/><rect x='12' y='16' width='42' height='14' rx='5' fill='#fff' {Pen}/><path d='M36 18v10M31 23h10' stroke='#e2574c' stroke-width='4.5' stroke-linecap='round'/><path d='M19 31l-4 12M45 31l4 12' {Open}/><circle cx='15' cy='49' r='8' fill='#fff6e0' {Pen}/><circle cx='49' cy='49' r='8' fill='#fff6e0' {Pen}/>"),
        MedicalRoomIncomeDecoration = new(SproutShape + MoneyMark),
        MedicalRoomCoinDecoration = new(SproutShape + CoinMark);
}
