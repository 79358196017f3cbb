namespace Game;

// What can be bought in the library, and its icon.

public static partial class BuildUnitId
{
    public const int
        LibraryRoom1 = 170101, LibraryRoom2 = 170102, LibraryRoom3 = 170103, LibraryRoom4 = 170104, LibraryRoom5 = 170105, LibraryRoom6 = 170106,
        LibraryDecorationIncome = 170201, LibraryDecorationTime = 170301, LibraryIncomeDecoration = 170401, LibraryCoinDecoration = 170501;
}

public static partial class Icons
{
    public static readonly Icon
        LibraryRoom = new($"<path d='M5 36h54v8H5z' fill='#c98b52' {Pen}/><path d='M12 44v14M52 44v14' {Open}/><path d='M8 31c6-4 12-3 17 1 5-4 11-5 17-1v5H8z' fill='#fff' {Pen}/><path d='M50 35V19' {Open}/><path d='M40 20c0-13 20-13 20 0z' fill='#6fc24a' {Pen}/>"),
        LibraryDecorationIncome = new($"<circle cx='30' cy='27' r='20' fill='#8fd0e8' {Pen}/><path d='M17 19c7-6 12 2 8 7s4 7-1 13c-6-3-9-12-7-20zM35 14c9 1 13 10 9 16-6 0-12-8-9-16z' fill='#8fd67f'/><path d='M46 6c12 13 9 36-8 44' {Open}/><path d='M17 57h28' stroke='#5a2f1c' stroke-width='8' stroke-linecap='round'/>{MoneyMark}"),
        LibraryDecorationTime = new(Hourglasses("#f5a623") + TimeMark),
        LibraryIncomeDecoration = new(VaseShape + MoneyMark),
        LibraryCoinDecoration = new(VaseShape + CoinMark);
}
