namespace Game;

// What can be bought in the brewing house, and its icon.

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
        BrewingHouseIncomeDecoration = new(BannerShape + MoneyMark);
}
