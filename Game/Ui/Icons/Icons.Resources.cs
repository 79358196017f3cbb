namespace Game;

// Everything that the player can have, earn or be given.
public static partial class Icons
{
    private const string Note1 = $"<rect x='6' y='16' width='52' height='34' rx='5' fill='#5fb65a' {Pen}/><rect x='12' y='22' width='40' height='22' rx='3' fill='#8fd67f'/><circle cx='32' cy='33' r='9' fill='#f7f0c8' {Pen}/><path d='M32 27v12M28 33h8' {Pen} fill='none'/>";
    private const string Orb = $"<path d='M25 6h14v12c10 4 17 12 17 22 0 12-10 19-24 19S8 52 8 40c0-10 7-18 17-22z' fill='#e9f7ff' {Pen}/><path d='M13 38c12-5 26 5 38-1 1 11-6 17-19 17S12 49 13 38z' fill='#7bd389'/><path d='M32 30l3 6 7 1-5 5 1 7-6-3-6 3 1-7-5-5 7-1z' fill='#fff3b8' {Pen}/><rect x='22' y='4' width='20' height='8' rx='3' fill='#c98b52' {Pen}/>";
    private const string Moon = $"<path d='M40 8a24 24 0 1 0 16 34C38 46 28 26 40 8z' fill='#ffe28a' {Pen}/>";
    private const string Book = $"<path d='M12 10a5 5 0 0 1 5-5h35v46H18a6 6 0 0 0-6 5z' fill='#7e5aa6' {Pen}/><path d='M52 51v8H18a4 4 0 0 1 0-8z' fill='#fff6e0' {Pen}/><path d='M20 11v34' stroke='#a98bd0' stroke-width='4' stroke-linecap='round'/>";

    // Small marks in the lower right corner say what about a thing is meant.
    private const string TimeMark = "<circle cx='48' cy='48' r='13' fill='#fff6e0' stroke='#5a2f1c' stroke-width='3.5'/><path d='M48 40v8l5 3' stroke='#5a2f1c' stroke-width='3.5' stroke-linecap='round' fill='none'/>";
    private const string UpMark = "<path d='M48 34l14 14h-7v13H41V48h-7z' fill='#8fd67f' stroke='#5a2f1c' stroke-width='3.5' stroke-linejoin='round'/>";
    private const string ShareMark = "<circle cx='48' cy='48' r='13' fill='#e2574c' stroke='#5a2f1c' stroke-width='3.5'/><path d='M43 53l10-10M43 43v.5M53 53v.5' stroke='#fff' stroke-width='4' stroke-linecap='round'/>";

    public static readonly Icon
        Money = new(Note1),
        Income = new(Note1 + UpMark),
        ActMoneyBonus = new(Note1 + ShareMark),
        MaxSceneMoney = new($"<path d='M22 20c-12 8-17 18-17 27 0 9 9 12 27 12s27-3 27-12c0-9-5-19-17-27z' fill='#5fb65a' {Pen}/><path d='M20 7l6 4 6-5 6 5 6-4-4 13H24z' fill='#8fd67f' {Pen}/><path d='M23 20h18' stroke='#ffd35a' stroke-width='6' stroke-linecap='round'/><circle cx='32' cy='41' r='10' fill='#f7f0c8' {Pen}/><path d='M32 35v12M28 41h8' {Open}/>"),
        MoneyPile = new($"<g transform='translate(0 9)'>{Note1}</g><g transform='rotate(-9 32 32) translate(0 -7)'>{Note1}</g>"),
        Diamond = new(Gem),
        DiamondPile = new($"<g transform='translate(2 24) scale(.6)'>{Gem}</g><g transform='translate(25 24) scale(.6)'>{Gem}</g><g transform='translate(12 2) scale(.64)'>{Gem}</g>"),
        Coin = new(Token("#f5a623", "#ffd35a", "#d98d17", "<path d='M32 19v22M24 27h16' stroke='#b26c10' stroke-width='5' stroke-linecap='round'/>")),
        CoinPile = new($"<g transform='translate(-1 22) scale(.62)'>{Gold}</g><g transform='translate(25 22) scale(.62)'>{Gold}</g><g transform='translate(12 2) scale(.62)'>{Gold}</g>"),
        Municipal = new($"<path d='M20 20C8 30 6 40 7 48c1 8 10 10 25 10s24-2 25-10c1-8-1-18-13-28z' fill='#d9b27a' {Pen}/><path d='M18 8c5 4 9 0 14 0s9 4 14 0l-4 12H22z' fill='#e8cb9b' {Pen}/><path d='M21 20h22' stroke='#e2574c' stroke-width='6' stroke-linecap='round'/><path d='M23 49V36l9-7 9 7v13z' fill='#fff6e0' {Pen}/>"),
        OrderMoneyRatio = new(Sheet("#e2574c") + ShareMark),
        NormalRoulette = new(WheelShape),
        RoulettePoint = new(Token("#7e5aa6", "#a98bd0", "#5f3f88", $"<path d='M32 18l4 8 9 1-7 6 2 9-8-5-8 5 2-9-7-6 9-1z' fill='#ffd35a' {Pen}/>")),
        ActivityDirectorExp = new(Orb),
        ADirectorExpMinute = new(Orb + TimeMark),
        ActDExpBonus = new(Orb + ShareMark),
        DirectorExpMachine = new($"<rect x='8' y='34' width='48' height='24' rx='5' fill='#9aa3b5' {Pen}/><path d='M18 34c0-22 28-22 28 0z' fill='#e9f7ff' {Pen}/><path d='M24 33c1-9 15-9 16 0z' fill='#7bd389'/><circle cx='20' cy='46' r='4.5' fill='#ffd35a' {Pen}/><path d='M32 46h15' {Open}/><path d='M32 17V7' {Open}/><circle cx='32' cy='7' r='4' fill='#e2574c' {Pen}/>"),
        ActivityCoin1 = new(AppleShape),
        ActivityCoin2 = new(HoneyShape),
        ActivityCoin3 = new($"<g fill='#ff9b3c' {Pen}><path d='M18 24c-5-3-5-8 0-14 5 6 5 11 0 14zM46 24c-5-3-5-8 0-14 5 6 5 11 0 14zM32 16c-5-3-5-8 0-13 5 5 5 10 0 13z'/></g><g fill='#fff6e0' {Pen}><path d='M11 26h14v33H11zM39 26h14v33H39z'/></g><path d='M25 18h14v41H25z' fill='#b58ad0' {Pen}/><path d='M7 39h50v9H7z' fill='#ffc93c' {Pen}/>"),
        ActivityCoin4 = new($"<path d='M14 5h36c8 17 8 37 0 54H14C6 42 6 22 14 5z' fill='#c98b52' {Pen}/><path d='M11 16h42M11 48h42' stroke='#5a2f1c' stroke-width='10'/><path d='M11.500 16h41M11.500 48h41' stroke='#7fbf4d' stroke-width='4'/><path d='M32 26c-5-4-12-1-12 6 0 6 4 11 8 11 2 0 2-1 4-1s2 1 4 1c4 0 8-5 8-11 0-7-7-10-12-6z' fill='#e2574c' stroke='#5a2f1c' stroke-width='3'/>"),
        ActivityCoin5 = new($"<path d='M5 50h54l-6 9H11z' fill='#fff6e0' {Pen}/><path d='M11 31h42v19H11z' fill='#e8b878' {Pen}/><path d='M8 34c-3-18 51-18 48 0-1 7-7 8-9 2-2 9-9 9-11 2-2 8-8 8-10 0-2 6-8 6-9-1-3 5-8 3-9-3z' fill='#f59ac4' {Pen}/><circle cx='32' cy='13' r='7.5' fill='#e2574c' {Pen}/>"),
        ActivityCoin6 = new($"<path d='M24 13a8 8 0 0 1 16 0' {Open}/><path d='M32 9l19 15H13z' fill='#4c9bd0' {Pen}/><path d='M17 24h30v27H17z' fill='#ffe28a' {Pen}/><path d='M32 30c8 8 5 16 0 16s-8-8 0-16z' fill='#ff9b3c'/><path d='M25 24v27M39 24v27' stroke='#5a2f1c' stroke-width='3'/><path d='M12 51h40v8H12z' fill='#4c9bd0' {Pen}/>"),
        ActivityCoin7 = new($"<circle cx='32' cy='30' r='18' stroke='#5a2f1c' stroke-width='18' fill='none'/><circle cx='32' cy='30' r='18' stroke='#5fb07c' stroke-width='11' fill='none'/><g fill='#ffd35a'><circle cx='32' cy='11' r='3.500'/><circle cx='50' cy='26' r='3.500'/><circle cx='14' cy='26' r='3.500'/></g><g fill='#e2574c'><circle cx='44' cy='16' r='3.500'/><circle cx='20' cy='16' r='3.500'/></g><path d='M32 48L15 40v20zM32 48l17-8v20z' fill='#e2574c' {Pen}/><circle cx='32' cy='49' r='5.500' fill='#e2574c' {Pen}/>"),
        OktoberfestBeer = new(BeerShape),
        ThemedGachaCoin = new(Token("#d95f9a", "#f59ac4", "#a93d73", $"<path d='M32 42C20 33 20 22 27 22c3 0 5 3 5 5 0-2 2-5 5-5 7 0 7 11-5 20z' fill='#fff' {Pen}/>")),
        ThemedGachaCoinBuff = new(Token("#d95f9a", "#f59ac4", "#a93d73", $"<path d='M32 42C20 33 20 22 27 22c3 0 5 3 5 5 0-2 2-5 5-5 7 0 7 11-5 20z' fill='#fff' {Pen}/>") + UpMark),
        OmnipotentGachaCoin = new(Token("#3fa79b", "#7fd8c9", "#2c7b72", $"<path d='M20 40V23l7 7 5-10 5 10 7-7v17z' fill='#ffd35a' {Pen}/>")),
        SkillBook = new(Book + $"<path d='M36 14l4 8 8 1-6 6 2 9-8-5-8 5 2-9-6-6 8-1z' fill='#ffd35a' {Pen}/>"),
        ActLotterySkillBook = new(Book + $"<g transform='translate(17 9) scale(.6)'>{WheelShape}</g>"),
        FreeChest = new(Chest("#b97a45", "#c98b52")),
        RareChest = new(Chest("#3b8fd0", "#7cc4f2")),
        EpicChest = new(Chest("#7e5aa6", "#a98bd0")),
        ResourceChest = new(Chest("#c23b3b", "#f27b6c")),
        Ticket = new($"<path d='M5 20h54v8a5 5 0 0 0 0 10v8H5v-8a5 5 0 0 0 0-10z' fill='#e2574c' {Pen} transform='rotate(-12 32 32)'/><path d='M27 24l14 9-14 9z' fill='#fff' {Pen} transform='rotate(-12 32 32)'/>"),
        TimeMachine1 = new(Hourglasses("#8fd67f")),
        TimeMachine2 = new(Hourglasses("#4cc3ee")),
        TimeMachine3 = new(Hourglasses("#a98bd0")),
        RareCard = new(Playing("#3b8fd0", "#bfe3f7")),
        EpicCard = new(Playing("#7e5aa6", "#dccbf0")),
        RareDirector = new(Portrait("#3b8fd0", "#5b3a24")),
        EpicDirector = new(Portrait("#7e5aa6", "#b0562c")),
        OfflineManager = new(Moon + $"<g transform='translate(26 26) scale(.55)'>{Note1}</g>"),
        OfflineTime = new(Moon + TimeMark),
        PuzzleBag1 = new(Bag("#8fd67f")),
        PuzzleBag2 = new(Bag("#7cc4f2")),
        PuzzleBag3 = new(Bag("#a98bd0")),
        PuzzleBag4 = new(Bag("#ffc93c")),
        PuzzleBag5 = new(Bag("#f27b6c")),
        PuzzleExchangePiece = new(PuzzlePiece("#ffc93c")),
        PuzzleCardPiece1 = new(PuzzlePiece("#8fd67f")),
        PuzzleCardPiece2 = new(PuzzlePiece("#7cc4f2")),
        PuzzleCardPiece3 = new(PuzzlePiece("#a98bd0")),
        PuzzleCardPiece4 = new(PuzzlePiece("#f5a623")),
        PuzzleCardPiece5 = new(PuzzlePiece("#f27b6c")),
        StarEXP = new(Stars("#7cc4f2", "#e4f6ff")),
        EvolveMultiple = new($"<path d='M32 5l24 22H44v7H20v-7H8z' fill='#ffc93c' {Pen}/><path d='M32 30l24 22H44v7H20v-7H8z' fill='#8fd67f' {Pen}/>");

    private const string Gem = $"<path d='M16 10h32l12 15-28 31L4 25z' fill='#4cc3ee' {Pen}/><path d='M16 10l6 15h20l6-15M22 25l10 31 10-31' fill='#a8eaff' {Pen}/><path d='M4 25h56' {Open}/>";
    private const string Gold = $"<circle cx='32' cy='32' r='25' fill='#f5a623' {Pen}/><circle cx='32' cy='30' r='18' fill='#ffd35a'/><path d='M32 19v22M24 27h16' stroke='#b26c10' stroke-width='5' stroke-linecap='round'/>";
    private const string WheelShape = $"<circle cx='32' cy='34' r='25' fill='#fff6e0' {Pen}/><path d='M32 34V9a25 25 0 0 1 21.7 12.500zM32 34l21.7 12.500A25 25 0 0 1 32 59zM32 34L10.3 46.500a25 25 0 0 1 0-25z' fill='#e2574c'/><path d='M32 9v50M10.3 21.500l43.4 25M10.3 46.500l43.4-25' stroke='#5a2f1c' stroke-width='2.5'/><circle cx='32' cy='34' r='25' {Open}/><circle cx='32' cy='34' r='7' fill='#ffd35a' {Pen}/><path d='M25 3h14l-7 13z' fill='#ffd35a' {Pen}/>";
    private const string AppleShape = $"<path d='M32 21C22 13 7 17 7 34c0 14 9 26 17 26 3 0 5-2 8-2s5 2 8 2c8 0 17-12 17-26 0-17-15-21-25-13z' fill='#e2574c' {Pen}/><path d='M15 35c0-6 3-9 7-10' stroke='#ffc1b5' stroke-width='4.5' stroke-linecap='round' fill='none'/><path d='M32 21c0-7 0-9-3-14' {Open}/><path d='M33 14c3-9 13-11 20-8-2 9-11 13-20 8z' fill='#6fc24a' {Pen}/>";
    private const string HoneyShape = $"<path d='M12 20h40v32a6 6 0 0 1-6 6H18a6 6 0 0 1-6-6z' fill='#f5a623' {Pen}/><path d='M12 21c5 9 8 0 12 4s6 8 10 1 9 4 18-3' {Open}/><rect x='9' y='9' width='46' height='12' rx='4' fill='#c98b52' {Pen}/><path d='M20 34v14' stroke='#ffe28a' stroke-width='5' stroke-linecap='round'/><path d='M38 33l7 4v8l-7 4-7-4v-8z' fill='#ffe28a' {Pen}/>";
    private const string BeerShape = $"<path d='M44 26h8c8 0 8 22 0 22h-8' stroke='#5a2f1c' stroke-width='9' fill='none'/><path d='M44 26h8c7 0 7 22 0 22h-8' stroke='#e9f7ff' stroke-width='3' fill='none'/><path d='M10 20h36v34a5 5 0 0 1-5 5H15a5 5 0 0 1-5-5z' fill='#f5a623' {Pen}/><path d='M19 32v18M28 32v18M37 32v18' stroke='#ffd98a' stroke-width='4' stroke-linecap='round'/><path d='M8 24c-5-8 2-14 8-12 3-9 16-9 18-2 9-4 17 4 13 14z' fill='#fff' {Pen}/>";
    private const string BarrelShape = $"<path d='M14 7h36c8 16 8 34 0 50H14C6 41 6 23 14 7z' fill='#c98b52' {Pen}/><path d='M25 8c-4 16-4 32 0 48M39 8c4 16 4 32 0 48' stroke='#9a6238' stroke-width='3' fill='none'/><path d='M11 18h42M11 46h42' stroke='#5a2f1c' stroke-width='9'/><path d='M11 18h42M11 46h42' stroke='#9aa3b5' stroke-width='3.5'/><circle cx='32' cy='32' r='4.5' fill='#5a2f1c'/>";

    private static string Token(string rim, string face, string edge, string sign) => $"<circle cx='32' cy='32' r='25' fill='{rim}' {Pen}/><circle cx='32' cy='30' r='18' fill='{face}' stroke='{edge}' stroke-width='3'/>{sign}";

    private static string Chest(string body, string lid) => $"<path d='M7 30h50v24a4 4 0 0 1-4 4H11a4 4 0 0 1-4-4z' fill='{body}' {Pen}/><path d='M7 30c0-26 50-26 50 0z' fill='{lid}' {Pen}/><path d='M16 11v46M48 11v46' stroke='#5a2f1c' stroke-width='9'/><path d='M16 13v43M48 13v43' stroke='#ffc93c' stroke-width='3.5'/><path d='M5 30h54' stroke='#5a2f1c' stroke-width='4'/><rect x='25' y='24' width='14' height='16' rx='4' fill='#ffd35a' {Pen}/><path d='M32 30v4' {Open}/>";

    private static string Bag(string colour) => $"<path d='M13 18h38l5 36a4 4 0 0 1-4 5H12a4 4 0 0 1-4-5z' fill='{colour}' {Pen}/><path d='M13 18l5-8 6 5 8-8 8 8 6-5 5 8z' fill='#fff6e0' {Pen}/><g transform='translate(15 22) scale(.54)'>{PuzzlePiece("#fff6e0")}</g>";

    private static string PuzzlePiece(string colour) => $"<path d='M9 20h14c-6-9 0-15 7-15s13 6 7 15h15v14c9-5 12 0 12 6s-5 12-12 6v13H9V44c8 5 13 0 13-5s-5-11-13-5z' fill='{colour}' transform='translate(-3 1)' {Pen}/>";

    private static string Playing(string frame, string face) => $"<rect x='12' y='4' width='40' height='56' rx='6' fill='{frame}' {Pen}/><rect x='18' y='10' width='28' height='44' rx='3' fill='{face}'/><path d='M20 54c0-12 5-16 12-16s12 4 12 16z' fill='{frame}' {Pen}/><circle cx='32' cy='28' r='9' fill='#f3c9a5' {Pen}/>";

    private static string Portrait(string robe, string hair) => $"<path d='M7 59c0-16 10-21 25-21s25 5 25 21z' fill='{robe}' {Pen}/><circle cx='32' cy='25' r='16' fill='#f3c9a5' {Pen}/><path d='M15 24C13 2 51 2 49 24c-6-1-9-4-11-8-5 6-14 8-23 8z' fill='{hair}' {Pen}/><path d='M26 28v2M38 28v2' stroke='#3a2116' stroke-width='4.5' stroke-linecap='round'/><path d='M27 42l5 6 5-6' stroke='#ffd35a' stroke-width='4' fill='none' stroke-linejoin='round'/>";

    private static string Bottle(string wine, string label) => $"<path d='M26 5h12v14c0 5 8 7 8 16v19a5 5 0 0 1-5 5H23a5 5 0 0 1-5-5V35c0-9 8-11 8-16z' fill='{wine}' {Pen}/><rect x='18' y='36' width='28' height='14' fill='{label}' {Pen}/><path d='M25 4h14v7H25z' fill='#c98b52' {Pen}/><path d='M27 43h10' {Open}/>";

    private static string Sheet(string seal) => $"<path d='M12 5h30l10 10v44H12z' fill='#fff6e0' {Pen}/><path d='M42 5v10h10' {Open}/><path d='M20 20h14M20 30h24M20 40h16' stroke='#c98b52' stroke-width='4' stroke-linecap='round'/><circle cx='42' cy='48' r='6' fill='{seal}' {Pen}/>";
}
