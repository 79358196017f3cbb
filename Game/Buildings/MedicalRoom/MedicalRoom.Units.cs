namespace Game;

// What can be bought in the medical room, and its icon.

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
