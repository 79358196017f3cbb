namespace Game;

// What only the shop shows: more and more of everything.
public static partial class Icons
{
    private const string SmallGems = $"<g transform='translate(7 3) scale(.4)'>{Gem}</g><g transform='translate(31 3) scale(.4)'>{Gem}</g><g transform='translate(18 -3) scale(.44)'>{Gem}</g>";

    public static readonly Icon
        DiamondSack = new($"{SmallGems}<path d='M15 24h34c7 9 11 16 11 23 0 9-8 12-28 12S4 56 4 47c0-7 4-14 11-23z' fill='#b97a45' {Pen}/><path d='M13 24h38' stroke='#5a2f1c' stroke-width='8' stroke-linecap='round'/><path d='M15 24h34' stroke='#ffd35a' stroke-width='3.500' stroke-linecap='round'/><g transform='translate(21 32) scale(.36)'>{Gem}</g>"),
        DiamondCart = new($"<g transform='translate(1 8) scale(.36)'>{Gem}</g><g transform='translate(38 8) scale(.36)'>{Gem}</g><g transform='translate(10 -1) scale(.4)'>{Gem}</g><g transform='translate(29 -1) scale(.4)'>{Gem}</g><g transform='translate(18 7) scale(.46)'>{Gem}</g><path d='M3 28h58l-6 21H9z' fill='#e2574c' {Pen}/><path d='M5 35h54' stroke='#ffd35a' stroke-width='4'/><circle cx='18' cy='51' r='9' fill='#ffc93c' {Pen}/><circle cx='46' cy='51' r='9' fill='#ffc93c' {Pen}/><circle cx='18' cy='51' r='2' fill='#5a2f1c'/><circle cx='46' cy='51' r='2' fill='#5a2f1c'/>"),
        CoinChest = new($"<g transform='translate(4 6) scale(.42)'>{Gold}</g><g transform='translate(33 6) scale(.42)'>{Gold}</g><g transform='translate(17 -1) scale(.46)'>{Gold}</g><path d='M6 30h52v24a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4z' fill='#7e5aa6' {Pen}/><path d='M6 36h52' stroke='#ffd65c' stroke-width='5'/><path d='M6 30h52v24a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4z' {Open}/><rect x='25' y='34' width='14' height='13' rx='3' fill='#ffc93c' {Pen}/>"),
        NoFilms = new($"<rect x='5' y='15' width='54' height='37' rx='6' fill='#4cc3ee' {Pen}/><path d='M25 23l17 10.500-17 10.500z' fill='#fff' {Pen}/><circle cx='46' cy='46' r='14' fill='#e2574c' {Pen}/><path d='M40 40l12 12M52 40L40 52' stroke='#fff' stroke-width='5' stroke-linecap='round'/>"),
        Treasurer = new(Portrait("#4e8f4a", "#c9c0c7") + $"<g transform='translate(33 33) scale(.48)'>{Gold}</g>");
}
