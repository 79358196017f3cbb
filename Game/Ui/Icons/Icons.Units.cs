namespace Game;

// What can be improved in the houses, named as the kinds of units are.
public static partial class Icons
{
    private const string MoneyMark = "<rect x='33' y='38' width='29' height='20' rx='4' fill='#5fb65a' stroke='#5a2f1c' stroke-width='3.5'/><circle cx='47.5' cy='48' r='5' fill='#f7f0c8'/>";
    private const string CoinMark = "<circle cx='48' cy='48' r='13' fill='#ffc93c' stroke='#5a2f1c' stroke-width='3.5'/><path d='M48 41v13M43 46h10' stroke='#b26c10' stroke-width='3.5' stroke-linecap='round'/>";
    private const string RoomMark = "<circle cx='48' cy='48' r='13' fill='#6fc24a' stroke='#5a2f1c' stroke-width='3.5'/><path d='M48 42v12M42 48h12' stroke='#fff' stroke-width='4' stroke-linecap='round'/>";

    private const string DeskShape = $"<rect x='8' y='32' width='48' height='26' rx='3' fill='#3f7d6b' {Pen}/><path d='M4 24h56v9H4z' fill='#c98b52' {Pen}/><path d='M15 41h26' stroke='#6fb09c' stroke-width='4' stroke-linecap='round'/><path d='M13 23l5-13h18l-4 13z' fill='#fff' {Pen}/>";
    private const string PewShape = $"<path d='M9 58V12M55 58V12' stroke='#5a2f1c' stroke-width='11' stroke-linecap='round'/><path d='M9 57V12M55 57V12' stroke='#c98b52' stroke-width='4.5' stroke-linecap='round'/><rect x='11' y='16' width='42' height='15' fill='#c98b52' {Pen}/><rect x='8' y='36' width='48' height='10' rx='2' fill='#9a6238' {Pen}/><path d='M18 22h28' stroke='#e8b884' stroke-width='4' stroke-linecap='round'/>";
    private const string TableShape = $"<path d='M13 32v25M51 32v25' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M13 32v24M51 32v24' stroke='#c98b52' stroke-width='3' stroke-linecap='round'/><path d='M4 26h56v9H4z' fill='#c98b52' {Pen}/><path d='M14 25c0-9 36-9 36 0z' fill='#fff' {Pen}/><path d='M32 18v-5' {Open}/>";
    private const string BowlShape = $"<path d='M23 7c-4 5 4 7 0 13M38 7c-4 5 4 7 0 13' {Open}/><path d='M6 29h50c0 16-9 25-25 25S6 45 6 29z' fill='#fff' {Pen}/><ellipse cx='31' cy='29' rx='25' ry='7' fill='#f5a623' {Pen}/>";
    private const string CartShape = $"<path d='M4 15l9 2 5 24h35l6-20H15' fill='#c98b52' {Pen}/><circle cx='23' cy='52' r='7' fill='#fff6e0' {Pen}/><circle cx='47' cy='52' r='7' fill='#fff6e0' {Pen}/><path d='M24 29h26' stroke='#e8b884' stroke-width='4' stroke-linecap='round'/>";
    private const string VaseShape = $"<path d='M32 30C28 20 22 17 15 19M32 30c4-11 10-14 17-11M32 30V15' {Open}/><g fill='#f59ac4' {Pen}><circle cx='14' cy='17' r='7'/><circle cx='32' cy='11' r='8'/><circle cx='50' cy='17' r='7'/></g><g fill='#ffe28a'><circle cx='14' cy='17' r='2.5'/><circle cx='32' cy='11' r='3'/><circle cx='50' cy='17' r='2.5'/></g><path d='M22 29h20c-3 6 6 9 6 17 0 7-6 12-16 12s-16-5-16-12c0-8 9-11 6-17z' fill='#4cc3ee' {Pen}/><path d='M22 45c0-3 2-5 4-6' stroke='#d4f3ff' stroke-width='4.5' stroke-linecap='round'/>";
    private const string FrameShape = $"<rect x='5' y='8' width='54' height='46' rx='3' fill='#ffc93c' {Pen}/><rect x='13' y='16' width='38' height='30' fill='#a8dcf2' {Pen}/><path d='M14 45l11-15 8 9 6-6 11 12z' fill='#6fc24a'/><circle cx='42' cy='23' r='4' fill='#fff3b8'/>";
    private const string LoafShape = $"<path d='M5 27C5 8 57 8 57 27c0 5-3 7-5 8v20H10V35c-2-1-5-3-5-8z' fill='#e2a861' {Pen}/><path d='M19 22l6 7M32 20l6 7' {Open}/>";
    private const string LampShape = $"<path d='M32 3v12' {Open}/><path d='M10 30c0 14 10 20 22 20s22-6 22-20' {Open}/><path d='M32 15v35' {Open}/><g fill='#fff6e0' {Pen}><path d='M6 20h9v12H6zM27.5 20h9v12h-9zM49 20h9v12h-9z'/></g><g fill='#f5a623'><path d='M10.5 19c-4-3-3-7 0-11 3 4 4 8 0 11zM53.5 19c-4-3-3-7 0-11 3 4 4 8 0 11z'/></g><circle cx='32' cy='52' r='6' fill='#ffc93c' {Pen}/>";
    private const string WindowShape = $"<path d='M11 59V29C11 12 22 5 32 5s21 7 21 24v30z' fill='#7cc4f2' {Pen}/><path d='M32 5v54M11 38h42' {Open}/><path d='M13 36V29c0-11 8-19 17-21v28z' fill='#f59ac4'/><path d='M34 40h17v17H34z' fill='#ffd35a'/><path d='M13 40h17v17H13z' fill='#a98bd0'/><path d='M32 5v54M11 38h42' {Open}/><path d='M11 59V29C11 12 22 5 32 5s21 7 21 24v30z' {Open}/>";
    private const string BenchShape = $"<path d='M12 20v38M52 20v38' stroke='#5a2f1c' stroke-width='7' stroke-linecap='round'/><path d='M6 16h52M6 27h52M4 42h56' stroke='#5a2f1c' stroke-width='11' stroke-linecap='round'/><path d='M6 16h52M6 27h52M4 42h56' stroke='#c98b52' stroke-width='4.5' stroke-linecap='round'/>";
    private const string FieldShape = $"<path d='M4 40l14-14h28l14 14v18H4z' fill='#9a6238' {Pen}/><path d='M18 30l-7 26M28 28l-3 28M37 28l3 28M46 30l7 26' stroke='#7a4a28' stroke-width='4'/><g fill='#8fd67f' {Pen}><path d='M20 27c-9 0-10-8-9-12 7 0 11 4 9 12zM20 27c8-1 10-8 8-13-6 1-10 5-8 13zM44 27c-9 0-10-8-9-12 7 0 11 4 9 12zM44 27c8-1 10-8 8-13-6 1-10 5-8 13z'/></g>";
    private const string SproutShape = $"<path d='M32 44V24' stroke='#5a2f1c' stroke-width='7'/><path d='M32 44V24' stroke='#6fc24a' stroke-width='3'/><path d='M32 28C16 29 11 20 11 10c13-1 21 5 21 18zM32 25c13 1 19-6 19-16-12-1-19 4-19 16z' fill='#8fd67f' {Pen}/><path d='M8 58c2-15 46-15 48 0z' fill='#9a6238' {Pen}/>";
    private const string SackShape = $"<path d='M14 24h36c6 12 8 34 0 34H14c-8 0-6-22 0-34z' fill='#e8cb9b' {Pen}/><g {Pen}><circle cx='21' cy='20' r='8' fill='#e2574c'/><circle cx='43' cy='20' r='8' fill='#f5a623'/><circle cx='32' cy='16' r='9' fill='#8fd67f'/></g><path d='M13 25h38' stroke='#5a2f1c' stroke-width='4'/>";
    private const string KettleShape = $"<path d='M8 26h48c0 22-6 31-24 31S8 48 8 26z' fill='#c8683f' {Pen}/><path d='M5 21h54v7H5z' fill='#e08a5c' {Pen}/><path d='M16 20c0-9 32-9 32 0z' fill='#e08a5c' {Pen}/><path d='M32 12V6' {Open}/><path d='M16 35c1 6 3 10 7 13' stroke='#f3b08b' stroke-width='4.5' stroke-linecap='round' fill='none'/>";
    private const string DripShape = $"<path d='M22 6h20v9l4 5v32a6 6 0 0 1-6 6H24a6 6 0 0 1-6-6V20l4-5z' fill='#bfe8f7' {Pen}/><path d='M18 32h28v20a6 6 0 0 1-6 6H24a6 6 0 0 1-6-6z' fill='#e2574c' {Pen}/><path d='M32 38v13M25.5 44.500h13' stroke='#fff' stroke-width='5' stroke-linecap='round'/><path d='M20 5h24v7H20z' fill='#fff' {Pen}/>";
    private const string CarriageShape = $"<path d='M10 20c6-12 34-12 40 0l-4 22H15z' fill='#a98bd0' {Pen}/><path d='M19 22h9v11h-8zM33 22h9l-1 11h-8z' fill='#fff6e0' {Pen}/><path d='M30 12V4M26 6h8' {Open}/><path d='M47 38h13' {Open}/><circle cx='18' cy='49' r='9' fill='#ffc93c' {Pen}/><circle cx='43' cy='49' r='9' fill='#ffc93c' {Pen}/><path d='M18 41v16M10 49h16M43 41v16M35 49h16' stroke='#5a2f1c' stroke-width='2.5'/>";
    private const string BannerShape = $"<path d='M8 8h48' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M9 8h46' stroke='#c98b52' stroke-width='3.5' stroke-linecap='round'/><path d='M14 11h36v45L32 45 14 56z' fill='#3b8fd0' {Pen}/><path d='M32 17v20M23 26h18' stroke='#ffd35a' stroke-width='5.5' stroke-linecap='round'/>";

    private const string Sword = $"<path d='M57 5L22 40l-5-5L50 3z' fill='#c6cddb' {Pen}/><path d='M10 31l20 20' stroke='#5a2f1c' stroke-width='10' stroke-linecap='round'/><path d='M10 31l20 20' stroke='#ffc93c' stroke-width='4' stroke-linecap='round'/><path d='M18 43L7 54' stroke='#5a2f1c' stroke-width='11' stroke-linecap='round'/><path d='M18 43L7 54' stroke='#9a6238' stroke-width='4.5' stroke-linecap='round'/>";
    private const string Bow = $"<path d='M14 5c36 4 44 16 45 45' stroke='#5a2f1c' stroke-width='10' stroke-linecap='round' fill='none'/><path d='M14 5c36 4 44 16 45 45' stroke='#c98b52' stroke-width='4.5' stroke-linecap='round' fill='none'/><path d='M14 5l45 45' stroke='#5a2f1c' stroke-width='2.5'/><path d='M6 58l40-40' stroke='#5a2f1c' stroke-width='4'/><path d='M52 12l-3 14-11-11z' fill='#c6cddb' {Pen}/><path d='M4 50l10 10' {Open}/>";
    private const string Axe = $"<path d='M12 58L46 12' stroke='#5a2f1c' stroke-width='11' stroke-linecap='round'/><path d='M12 58L46 12' stroke='#c98b52' stroke-width='4.5' stroke-linecap='round'/><path d='M33 10c8-9 21-6 26 2-4 0-6 4-5 8 2 8-2 18-9 20-1-11-6-17-21-18 2-2 6-8 9-12z' fill='#c6cddb' {Pen}/>";
    private const string Spear = $"<path d='M8 57L44 20' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M8 57L44 20' stroke='#c98b52' stroke-width='3.5' stroke-linecap='round'/><path d='M60 4L55 28 36 9z' fill='#c6cddb' {Pen}/><path d='M38 32c0 6-4 8-8 9 0-5 2-9 8-9z' fill='#e2574c' {Pen}/>";
    private const string Helmet = $"<path d='M9 34C9 17 19 9 32 9s23 8 23 25v20H40V39H24v15H9z' fill='#c6cddb' {Pen}/><path d='M32 9v26' {Open}/><path d='M32 10c-3-8 14-9 20-1-6 0-9 1-13 4z' fill='#e2574c' {Pen}/><path d='M17 28c1-5 4-8 8-10' stroke='#fff' stroke-width='4.5' stroke-linecap='round' fill='none'/>";

    public static readonly Icon
        Plate = new($"<circle cx='32' cy='34' r='24' fill='#fff' {Pen}/><circle cx='32' cy='34' r='14' fill='#f2d9a8'/><path d='M10 8v14M5 8v8c0 8 10 8 10 0V8' {Open}/>"),
        Bed = new(BedShape),

        ReceptionNumsNumber = new(Nun("#3f7d6b")),
        ReceptionIncome = new(DeskShape + MoneyMark),
        ReceptionTime = new(DeskShape + TimeMark),
        ReceptionFrequency = new(Portrait("#e08a5c", "#5b3a24") + UpMark),
        ReceptionIncomeDecoration = new(VaseShape + MoneyMark),
        ReceptionLimit = new($"<path d='M11 58V14M53 58V14' stroke='#5a2f1c' stroke-width='10' stroke-linecap='round'/><path d='M11 57V14M53 57V14' stroke='#ffc93c' stroke-width='4' stroke-linecap='round'/><path d='M12 20c6 20 34 20 40 0' stroke='#5a2f1c' stroke-width='10' fill='none'/><path d='M12 20c6 20 34 20 40 0' stroke='#e2574c' stroke-width='4.5' fill='none'/><circle cx='11' cy='11' r='6' fill='#ffe28a' {Pen}/><circle cx='53' cy='11' r='6' fill='#ffe28a' {Pen}/>"),

        ChurchesSeatingNumber = new(PewShape),
        ChurchesIncome = new($"<rect x='8' y='27' width='48' height='31' rx='4' fill='#c98b52' {Pen}/><path d='M5 20h54v9H5z' fill='#9a6238' {Pen}/><path d='M23 24.500h18' stroke='#3a2116' stroke-width='4' stroke-linecap='round'/><path d='M21 37v13M15 42h12' stroke='#ffd35a' stroke-width='4.5' stroke-linecap='round'/><g transform='translate(21 -2) scale(.34)'>{Gold}</g>{MoneyMark}"),
        ChurchesTime = new(LampShape + TimeMark),
        ChurchesIncomeDecoration = new(WindowShape + MoneyMark),

        CanteenCookIncome = new(BowlShape + MoneyMark),
        CanteenSeatingNumber = new(TableShape),
        CanteenCookNumber = new(Cook),
        CanteenWineIncome = new(Bottle("#8f2f4f", "#fff6e0") + MoneyMark),
        CanteenWineTransporter = new(CartShape + $"<g transform='translate(24 -1) scale(.42)'>{BarrelShape}</g>"),
        CanteenIncomeDecoration = new(LoafShape + MoneyMark),

        LiveHouseSeatingNumber = new($"<path d='M20 26L12 58M44 26l8 32M17 46h30' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M20 26L12 57M44 26l8 31M17 46h30' stroke='#c98b52' stroke-width='3.5' stroke-linecap='round'/><ellipse cx='32' cy='20' rx='23' ry='10' fill='#e2574c' {Pen}/><path d='M17 18c3-3 8-4 12-4' stroke='#ffa79b' stroke-width='4.5' stroke-linecap='round' fill='none'/>"),
        LiveHouseShowTime = new($"<path d='M10 14c14-8 30-8 44 0 1 24-6 42-22 45C16 56 9 38 10 14z' fill='#ffc93c' {Pen}/><path d='M17 25c3-4 8-4 11 0M36 25c3-4 8-4 11 0M21 38c6 9 16 9 22 0z' {Open}/>{TimeMark}"),
        LiveHouseWineIncome = new(BeerShape + MoneyMark),
        LiveHouseWineTransporter = new(CartShape + $"<g transform='translate(22 -1) scale(.44)'>{BeerShape}</g>"),
        LiveHouseIncomeDecoration = new($"<ellipse cx='32' cy='18' rx='25' ry='9' fill='#fff6e0' {Pen}/><path d='M7 18v28c0 12 50 12 50 0V18c0 12-50 12-50 0z' fill='#e2574c' {Pen}/><path d='M8 24l8 27 10-23 8 27 9-27 8 23 6-27' stroke='#ffd35a' stroke-width='3.5' fill='none' stroke-linejoin='round'/>{MoneyMark}"),

        DormitoryBedNumber = new(BedShape),
        DormitoryRestoreTime = new(Moon + TimeMark),
        DormitoryIncomeDecoration = new($"<path d='M20 6h24l10 24H10z' fill='#ffd35a' {Pen}/><path d='M32 31v22' stroke='#5a2f1c' stroke-width='9'/><path d='M32 31v22' stroke='#c98b52' stroke-width='3.5'/><path d='M18 52h28v7H18z' fill='#c98b52' {Pen}/><path d='M23 12l-5 12' stroke='#fff3b8' stroke-width='4.5' stroke-linecap='round'/>{MoneyMark}"),

        MedicalRoomBedNumber = new($"<path d='M6 18v38M6 46h52v10' {Open}/><rect x='8' y='30' width='50' height='17' rx='4' fill='#fff' {Pen}/><rect x='10' y='22' width='17' height='12' rx='4' fill='#bfe8f7' {Pen}/><path d='M42 33v11M36.5 38.500h11' stroke='#e2574c' stroke-width='5' stroke-linecap='round'/>"),
        MedicalRoomTime = new(DripShape + TimeMark),
        MedicalRoomIncome = new(DripShape + MoneyMark),
        MedicalRoomDoctor = new($"{Portrait("#ffffff", "#5b3a24")}<path d='M22 42c0 10 4 12 10 12s10-2 10-12' stroke='#3b8fd0' stroke-width='4' fill='none'/><path d='M17 13h30v8H17z' fill='#fff' {Pen}/><path d='M32 13.500v7M28.5 17h7' stroke='#e2574c' stroke-width='3.5'/>"),
        MedicalRoomHandcart = new($"<path d='M3 27h58' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M4 27h56' stroke='#c98b52' stroke-width='3.5' stroke-linecap='round'/><rect x='12' y='16' width='42' height='14' rx='5' fill='#fff' {Pen}/><path d='M36 18v10M31 23h10' stroke='#e2574c' stroke-width='4.5' stroke-linecap='round'/><path d='M19 31l-4 12M45 31l4 12' {Open}/><circle cx='15' cy='49' r='8' fill='#fff6e0' {Pen}/><circle cx='49' cy='49' r='8' fill='#fff6e0' {Pen}/>"),
        MedicalRoomIncomeDecoration = new(SproutShape + MoneyMark),
        MedicalRoomCoinDecoration = new(SproutShape + CoinMark),

        VIPCarriageNumber = new(CarriageShape),
        VIPDormitoryNumber = new($"<path d='M8 58V9M56 58V9' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M8 57V9M56 57V9' stroke='#ffc93c' stroke-width='3.5' stroke-linecap='round'/><path d='M8 8h48v9c-8 6-12 6-16 0-5 6-11 6-16 0-4 6-8 6-16 0z' fill='#a98bd0' {Pen}/><rect x='9' y='36' width='46' height='15' rx='3' fill='#e2574c' {Pen}/><rect x='12' y='28' width='16' height='11' rx='4' fill='#fff' {Pen}/>"),
        VIPDecorationIncome = new(FrameShape + MoneyMark),
        VIPNunNumber = new(Nun("#7e5aa6")),
        VIPDecorationTime = new($"<path d='M17 59V17L32 4l15 13v42z' fill='#9a6238' {Pen}/><circle cx='32' cy='23' r='10' fill='#fff6e0' {Pen}/><path d='M32 18v5l4 3' {Open}/><rect x='24' y='38' width='16' height='17' fill='#ffe28a' {Pen}/><circle cx='32' cy='48' r='4' fill='#f5a623'/>{TimeMark}"),
        VIPNunIncome = new(Nun("#7e5aa6") + MoneyMark),
        VIPIncomeDecoration = new(LampShape + MoneyMark),

        LibraryRoom = new($"<path d='M5 36h54v8H5z' fill='#c98b52' {Pen}/><path d='M12 44v14M52 44v14' {Open}/><path d='M8 31c6-4 12-3 17 1 5-4 11-5 17-1v5H8z' fill='#fff' {Pen}/><path d='M50 35V19' {Open}/><path d='M40 20c0-13 20-13 20 0z' fill='#6fc24a' {Pen}/>"),
        LibraryDecorationIncome = new($"<circle cx='30' cy='27' r='20' fill='#8fd0e8' {Pen}/><path d='M17 19c7-6 12 2 8 7s4 7-1 13c-6-3-9-12-7-20zM35 14c9 1 13 10 9 16-6 0-12-8-9-16z' fill='#8fd67f'/><path d='M46 6c12 13 9 36-8 44' {Open}/><path d='M17 57h28' stroke='#5a2f1c' stroke-width='8' stroke-linecap='round'/>{MoneyMark}"),
        LibraryDecorationTime = new(Hourglasses("#f5a623") + TimeMark),
        LibraryIncomeDecoration = new(VaseShape + MoneyMark),
        LibraryCoinDecoration = new(VaseShape + CoinMark),

        ParkVIPSeatNumber = new(BenchShape + $"<path d='M20 20V4l6 5 6-7 6 7 6-5v16z' fill='#ffc93c' {Pen}/>"),
        ParkVIPIncome = new($"<path d='M21 20V4l6 5 6-7 6 7 6-5v16z' fill='#ffc93c' {Pen}/><g transform='translate(0 10)'>{Note1}</g>"),
        ParkCivilianSeatNumber = new(BenchShape),
        ParkCivilianIncome = new(BenchShape + MoneyMark),
        ParkTime = new($"<path d='M32 30V12M32 12c-7-7-15-3-16 6M32 12c7-7 15-3 16 6' stroke='#4cc3ee' stroke-width='5' stroke-linecap='round' fill='none'/><path d='M6 40h52c-2 12-12 18-26 18S8 52 6 40z' fill='#d9c7a8' {Pen}/><ellipse cx='32' cy='40' rx='26' ry='6' fill='#a8eaff' {Pen}/><path d='M24 27h16l-3 13H27z' fill='#d9c7a8' {Pen}/>{TimeMark}"),
        ParkDecoration = new(TreeShape + MoneyMark),

        FarmFarmlandNumber = new(FieldShape),
        FarmFarmersNumber = new($"{Portrait("#6fc24a", "#5b3a24")}<path d='M4 19c8 5 48 5 56 0-4-4-9-4-13-5C45 0 19 0 17 14c-4 1-9 1-13 5z' fill='#ffd98a' {Pen}/><path d='M18 15c8 3 20 3 28 0' stroke='#e2574c' stroke-width='4' fill='none'/>"),
        FarmTransportersNumber = new($"<path d='M4 22h9l7 20h25l10-18H16' fill='#6fc24a' {Pen}/><circle cx='44' cy='49' r='9' fill='#fff6e0' {Pen}/><path d='M22 42l-5 14' {Open}/><g {Pen}><circle cx='28' cy='18' r='7' fill='#f5a623'/><circle cx='41' cy='18' r='7' fill='#e2574c'/></g>"),
        FarmFarmlandIncome = new(SackShape + MoneyMark),
        FarmCropMaturityTime = new(SproutShape + TimeMark),
        FarmWarehouse = new($"<path d='M5 58V27l27-16 27 16v31z' fill='#c98b52' {Pen}/><path d='M3 28L32 9l29 19' {Open}/><path d='M14 58V34h36v24z' fill='#7a4a28' {Pen}/><rect x='18' y='44' width='14' height='14' fill='#e8cb9b' {Pen}/><rect x='32' y='44' width='14' height='14' fill='#e8cb9b' {Pen}/><rect x='25' y='31' width='14' height='13' fill='#e8cb9b' {Pen}/>"),
        FarmIncomeDecoration = new($"<path d='M32 20v39M10 31h44' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M32 20v38M10 31h44' stroke='#c98b52' stroke-width='3.5' stroke-linecap='round'/><path d='M19 27h26l3 20H16z' fill='#e2574c' {Pen}/><circle cx='32' cy='18' r='10' fill='#ffe28a' {Pen}/><path d='M16 13h32l-8-3-3-8H27l-3 8z' fill='#9a6238' {Pen}/><path d='M28 19v1M36 19v1' {Open}/>{MoneyMark}"),

        BrewingHouseIncome = new(BarrelShape + MoneyMark),
        BrewingHouseTime = new(KettleShape + TimeMark),
        BrewingHouseWinemaker = new($"{Portrait("#8c4b32", "#b0562c")}<path d='M19 43h26v16H19z' fill='#fff6e0' {Pen}/><path d='M24 43v-5M40 43v-5' {Open}/>"),
        BrewingHouseTransporters = new(CartShape + $"<g transform='translate(17 -3) scale(.34)'>{BarrelShape}</g><g transform='translate(34 -3) scale(.34)'>{BarrelShape}</g>"),
        BrewingHouseIncomeDecoration = new(BannerShape + MoneyMark),

        ArsenalWeapon1Income = new(Sword + MoneyMark), ArsenalWeapon1Time = new(Sword + TimeMark), ArsenalWeapon1ShopCapacity = new(Sword + RoomMark),
        ArsenalWeapon2Income = new(Shield + MoneyMark), ArsenalWeapon2Time = new(Shield + TimeMark), ArsenalWeapon2ShopCapacity = new(Shield + RoomMark),
        ArsenalWeapon3Income = new(Bow + MoneyMark), ArsenalWeapon3Time = new(Bow + TimeMark), ArsenalWeapon3ShopCapacity = new(Bow + RoomMark),
        ArsenalWeapon4Income = new(Axe + MoneyMark), ArsenalWeapon4Time = new(Axe + TimeMark), ArsenalWeapon4ShopCapacity = new(Axe + RoomMark),
        ArsenalWeapon5Income = new(Spear + MoneyMark), ArsenalWeapon5Time = new(Spear + TimeMark), ArsenalWeapon5ShopCapacity = new(Spear + RoomMark),
        ArsenalWeapon6Income = new(Helmet + MoneyMark), ArsenalWeapon6Time = new(Helmet + TimeMark), ArsenalWeapon6ShopCapacity = new(Helmet + RoomMark),
        ArsenalDecoration = new(BannerShape);

    private static string Cook => $"{Portrait("#ffffff", "#5b3a24")}<path d='M17 21c-12-3-9-17 2-15 5-8 21-8 26 0 11-2 14 12 2 15v3H17z' fill='#fff' {Pen}/><path d='M25 18v-4M39 18v-4' {Open}/>";

    private static string Nun(string veil, string eyes = "M27 32v2M37 32v2") => $"<path d='M7 59c0-14 9-19 25-19s25 5 25 19z' fill='{veil}' {Pen}/><path d='M32 4c17 0 22 15 21 38-5 4-11 5-21 5s-16-1-21-5C10 19 15 4 32 4z' fill='{veil}' {Pen}/><path d='M17 30c0-12 6-17 15-17s15 5 15 17-6 16-15 16-15-4-15-16z' fill='#fff' {Pen}/><path d='M20 31c1-7 6-10 12-10s11 3 12 10c0 8-5 12-12 12s-12-4-12-12z' fill='#f3c9a5'/><path d='{eyes}' fill='none' stroke='#3a2116' stroke-width='4.5' stroke-linecap='round'/><path d='M32 49v8M29 52h6' stroke='#ffd35a' stroke-width='3.5' stroke-linecap='round'/>";
}
