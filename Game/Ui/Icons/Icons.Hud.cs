namespace Game;

// The ways into the features.
public static partial class Icons
{
    public static readonly Icon
        Collection = new($"<rect x='5' y='8' width='54' height='50' rx='4' fill='#c98b52' {Pen}/><path d='M11 14h42v17H11zM11 37h42v15H11z' fill='#fff6e0'/><path d='M5 34h54' {Open}/><path d='M18 30c0-11 11-11 11 0zM38 30V18l8 5-8 4' fill='#7cc4f2' {Pen}/><circle cx='21' cy='46' r='5' fill='#ffc93c' {Pen}/><path d='M38 51l5-11 5 11z' fill='#e2574c' {Pen}/>"),
        Order = new(Sheet("#4ba03a")),
        AllInOne = new($"<g transform='translate(3 20) scale(.68)'>{Chest("#7e5aa6", "#a98bd0")}</g><g transform='translate(29 27) scale(.54)'>{Gold}</g><g transform='translate(20 0) scale(.5)'>{Gem}</g>"),
        NoviceGift = new($"<path d='M9 26h46v28a4 4 0 0 1-4 4H13a4 4 0 0 1-4-4z' fill='#4cc3ee' {Pen}/><rect x='5' y='18' width='54' height='12' rx='4' fill='#a8eaff' {Pen}/><path d='M27 18h10v40H27z' fill='#fff' {Pen}/><path d='M32 18C20 18 16 6 23 5c6 0 9 7 9 13 0-6 3-13 9-13 7 1 3 13-9 13z' fill='#fff' {Pen}/>"),
        BattlePass = new($"<path d='M12 6h40v52L32 46 12 58z' fill='#e2574c' {Pen}/><path d='M18 6v40M46 6v40' stroke='#ffd35a' stroke-width='4'/><path d='M32 15l4 8 9 1-7 6 2 9-8-5-8 5 2-9-7-6 9-1z' fill='#ffd35a' {Pen}/>"),
        EventScene = new($"<path d='M15 60V6' stroke='#5a2f1c' stroke-width='8' stroke-linecap='round'/><path d='M15 59V7' stroke='#c98b52' stroke-width='3' stroke-linecap='round'/><path d='M17 8c12-5 20 7 38 0l-7 14 7 14c-18 7-26-5-38 0z' fill='#8e4fb0' {Pen}/><g transform='translate(23 9) scale(.38)'>{GrapesShape}</g>"),
        Renovate = new($"<path d='M8 10h34v14H8z' fill='#7cc4f2' {Pen}/><path d='M42 17h12v14H30v7' {Open}/><rect x='24' y='37' width='12' height='22' rx='4' fill='#c98b52' {Pen}/><path d='M14 15h14' stroke='#e4f6ff' stroke-width='4' stroke-linecap='round'/>"),
        BuildUnlock = new($"<path d='M6 56V32l18-14 18 14v24z' fill='#fff6e0' {Pen}/><path d='M3 34l21-17 21 17' stroke='#5a2f1c' stroke-width='10' stroke-linejoin='round' stroke-linecap='round' fill='none'/><path d='M3 34l21-17 21 17' stroke='#e2574c' stroke-width='4' stroke-linejoin='round' stroke-linecap='round' fill='none'/><path d='M50 60V42M41 51h18' stroke='#2f6e22' stroke-width='13' stroke-linecap='round'/><path d='M50 60V42M41 51h18' stroke='#a4e06a' stroke-width='6' stroke-linecap='round'/>"),
        Mission = new($"<rect x='10' y='9' width='44' height='50' rx='5' fill='#c98b52' {Pen}/><rect x='16' y='16' width='32' height='37' fill='#fff6e0'/><rect x='22' y='4' width='20' height='12' rx='4' fill='#9aa3b5' {Pen}/><path d='M21 26l3 3 5-6M21 40l3 3 5-6' stroke='#4ba03a' stroke-width='4' fill='none' stroke-linecap='round' stroke-linejoin='round'/><path d='M34 27h9M34 41h9' {Open}/>"),
        Leaderboard = new($"<path d='M5 38h18v20H5z' fill='#c6cddb' {Pen}/><path d='M23 24h18v34H23z' fill='#ffc93c' {Pen}/><path d='M41 44h18v14H41z' fill='#d99a63' {Pen}/><path d='M32 4l3 6 7 1-5 5 1 6-6-3-6 3 1-6-5-5 7-1z' fill='#fff3b8' {Pen}/>"),
        Person = new($"<path d='M8 58c0-16 10-22 24-22s24 6 24 22z' fill='#7e5aa6' {Pen}/><circle cx='32' cy='22' r='15' fill='#f3c9a5' {Pen}/>"),
        Robe = new($"<path d='M22 8l-16 12 6 12 8-4v28h24V28l8 4 6-12L42 8c-4 7-16 7-20 0z' fill='#e2574c' {Pen}/>");


    private static string Nun(string veil) => $"<path d='M7 59c0-14 9-19 25-19s25 5 25 19z' fill='{veil}' {Pen}/><path d='M32 4c17 0 22 15 21 38-5 4-11 5-21 5s-16-1-21-5C10 19 15 4 32 4z' fill='{veil}' {Pen}/><path d='M17 30c0-12 6-17 15-17s15 5 15 17-6 16-15 16-15-4-15-16z' fill='#fff' {Pen}/><path d='M20 31c1-7 6-10 12-10s11 3 12 10c0 8-5 12-12 12s-12-4-12-12z' fill='#f3c9a5'/><path d='M27 32v2M37 32v2' stroke='#3a2116' stroke-width='4.5' stroke-linecap='round'/><path d='M32 49v8M29 52h6' stroke='#ffd35a' stroke-width='3.5' stroke-linecap='round'/>";
}
