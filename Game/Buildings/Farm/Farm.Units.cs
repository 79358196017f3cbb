namespace Game;

// What can be bought on the farm: where it works and what one sees of it, its number and its icon.

public sealed partial class Farm
{
    private BuildUnit[] ForSale =>
    [
        new(BuildUnitId.FarmFarmlandNumber)
        {
            Places = new Seat(Enumerable.Range(0, Fields).Select(plot => new FarmlandSeat(this) { At = FieldAt(plot) })), Opened = OpenField,
        },
        new(BuildUnitId.FarmFarmersNumber)
        {
            Places = Homes(-8.1f), Opened = home => farmers.Add(Hire(CharacterType.Farmer, home)),
        },
        new(BuildUnitId.FarmTransportersNumber)
        {
            Places = Homes(-4.4f), Opened = home => transporters.Add(Hire(CharacterType.FarmerTransporter, home)),
        },
        new(BuildUnitId.FarmFarmlandIncome),
        new(BuildUnitId.FarmCropMaturityTime),
        new(BuildUnitId.FarmWarehouse)
        {
            Places = new Seat([.. Enumerable.Range(0, MostWheat).Select(SheafNode)]),
            Camera = new(1, orthoSize: 12, Offset: CratePlace + new Vector3(6, 0, -4)),
            Children = [new SeatSign(Icons.Of(EmojiType.Wheat), () => warehouse.CapacityText)
            {
                At = CratePlace + new Vector3(1.7f, 2.2f, 1.5f), IsShort = () => warehouse.NowCapacity < Batch && !taking.IsEmpty,
            }],
        },
        new(BuildUnitId.FarmIncomeDecoration)
        {
            At = new(7, 0, 1.9f),
            evolveModels = Steps(Furniture.Scarecrows, scarecrow => new Scenery(scarecrow)),
            Camera = new(1, orthoSize: 11, Offset: new(4, 0, -4)),
        },
    ];
}

public static partial class BuildUnitId
{
    public const int
        FarmFarmlandNumber = 190101, FarmFarmersNumber = 190201, FarmTransportersNumber = 190301, FarmFarmlandIncome = 190401,
        FarmCropMaturityTime = 190501, FarmWarehouse = 190601, FarmIncomeDecoration = 190701;
}

public static partial class Icons
{
    public static readonly Icon
        FarmFarmlandNumber = new(FieldShape),
        FarmFarmersNumber = new($"{Portrait("#6fc24a", "#5b3a24")}<path d='M4 19c8 5 48 5 56 0-4-4-9-4-13-5C45 0 19 0 17 14c-4 1-9 1-13 5z' fill='#ffd98a' {Pen}/><path d='M18 15c8 3 20 3 28 0' stroke='#e2574c' stroke-width='4' fill='none'/>"),
        FarmTransportersNumber = new($"<path d='M4 22h9l7 20h25l10-18H16' fill='#6fc24a' {Pen}/><circle cx='44' cy='49' r='9' fill='#fff6e0' {Pen}/><path d='M22 42l-5 14' {Open}/><g {Pen}><circle cx='28' cy='18' r='7' fill='#f5a623'/><circle cx='41' cy='18' r='7' fill='#e2574c'/></g>"),
        FarmFarmlandIncome = new(SackShape + MoneyMark),
        FarmCropMaturityTime = new(SproutShape + TimeMark),
        FarmWarehouse = new($"<path d='M5 58V27l27-16 27 16v31z' fill='#c98b52' {Pen}/><path d='M3 28L32 9l29 19' {Open}/><path d='M14 58V34h36v24z' fill='#7a4a28' {Pen}/><rect x='18' y='44' width='14' height='14' fill='#e8cb9b' {Pen}/><rect x='32' y='44' width='14' height='14' fill='#e8cb9b' {Pen}/><rect x='25' y='31' width='14' height='13' fill='#e8cb9b' {Pen}/>"),
        FarmIncomeDecoration = new($"<path d='M32 20v39M10 31h44' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M32 20v38M10 31h44' stroke='#c98b52' stroke-width='3.5' stroke-linecap='round'/><path d='M19 27h26l3 20H16z' fill='#e2574c' {Pen}/><circle cx='32' cy='18' r='10' fill='#ffe28a' {Pen}/><path d='M16 13h32l-8-3-3-8H27l-3 8z' fill='#9a6238' {Pen}/><path d='M28 19v1M36 19v1' {Open}/>{MoneyMark}");
}
