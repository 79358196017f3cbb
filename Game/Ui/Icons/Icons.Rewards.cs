namespace Game;

// What belongs to rewards and to the cards they come on.
public static partial class Icons
{
    public static readonly Icon
        FlagTail = new($"<path d='M3 5h58L42 31l19 26H3z' fill='#fff' {Pen}/>"),
        DiamondChest = new($"<g transform='translate(5 8) scale(.42)'>{Gem}</g><g transform='translate(32 8) scale(.42)'>{Gem}</g><g transform='translate(17 0) scale(.46)'>{Gem}</g><path d='M6 30h52v24a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4z' fill='#3b8fd0' {Pen}/><path d='M6 36h52' stroke='#ffd65c' stroke-width='5'/><path d='M6 30h52v24a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4z' {Open}/><rect x='25' y='34' width='14' height='13' rx='3' fill='#ffc93c' {Pen}/>"),
        Pencil = new($"<path d='M9 55l4-16L43 9l12 12-30 30z' fill='#ffc93c' {Pen}/><path d='M9 55l4-16 12 12z' fill='#fff6e0' {Pen}/><path d='M37 15l12 12' {Pen}/><path d='M43 9l12 12' stroke='#e2574c' stroke-width='6'/>"),
        Crest = new("<path d='M32 5c9 6 17 7 24 7 1 23-7 39-24 47C15 51 7 35 8 12c7 0 15-1 24-7z' fill='#9a4f38' stroke='#ffd65c' stroke-width='3.500'/><path d='M32 17v28M22 27h20' stroke='#ffd65c' stroke-width='6' stroke-linecap='round'/>"),
        Key = new($"<circle cx='20' cy='32' r='14' fill='#ffc93c' {Pen}/><circle cx='20' cy='32' r='5' fill='#fff6e0' {Pen}/><path d='M33 28h27v8h-5v9h-7v-9h-4v6h-7v-6h-4z' fill='#ffc93c' {Pen}/>");
}
