namespace Game;

// The worlds on the map, and what money looks like there.
public static partial class Icons
{
    public static readonly Icon
        WorldCard1 = new(Island("#eaf4fb", "#c6dced", "#fff", "#7e5aa6", "<path d='M12 12v.5M52 9v.5M46 20v.5M19 22v.5M8 27v.5M57 26v.5' stroke='#fff' stroke-width='5' stroke-linecap='round'/>", "#8fbfe0")),
        WorldCard2 = new(Island("#8fd67f", "#6fb05a", "#fff6e0", "#ffc93c", "<path d='M8 20c0-6 8-7 10-3 5-2 8 5 3 7H11c-2 0-3-2-3-4zM44 14c0-6 8-7 10-3 5-2 8 5 3 7H47c-2 0-3-2-3-4z' fill='#fff'/>", "#a8e3fa")),
        WorldCard3 = new(Island("#6b4a4a", "#e2574c", "#5b4654", "#c23b3b", "<circle cx='49' cy='14' r='7' fill='#ffb05c'/><path d='M10 22v.5M17 12v.5M25 18v.5' stroke='#ff8a4c' stroke-width='5' stroke-linecap='round'/>", "#5a3a5e")),
        WorldCard4 = new($"<circle cx='32' cy='32' r='28' fill='#c9c2b6' {Pen}/><path d='M24 26c0-11 17-11 17 0 0 7-9 6-9 13M32 47v.5' stroke='#fff' stroke-width='7' stroke-linecap='round' fill='none'/>"),
        FrostMoney = new(Banknote("#4f9fd0", "#a8dcf2", "#fff")),
        EmberMoney = new(Banknote("#b5443b", "#e07a5c", "#ffe28a"));

    private static string Island(string ground, string edge, string wall, string roof, string sky, string air) => $"<circle cx='32' cy='32' r='28' fill='{air}' {Pen}/>{sky}<path d='M9 43c8-8 38-8 46 0-4 10-12 16-23 16S13 53 9 43z' fill='{edge}' {Pen}/><ellipse cx='32' cy='42' rx='23' ry='7' fill='{ground}' {Pen}/><path d='M22 41V28l10-8 10 8v13z' fill='{wall}' {Pen}/><path d='M18 30l14-12 14 12' stroke='#5a2f1c' stroke-width='9' stroke-linejoin='round' stroke-linecap='round' fill='none'/><path d='M18 30l14-12 14 12' stroke='{roof}' stroke-width='4' stroke-linejoin='round' stroke-linecap='round' fill='none'/><path d='M32 16V8M29 11h6' stroke='#ffc93c' stroke-width='3' stroke-linecap='round'/><path d='M29 41v-6h6v6z' fill='#9a6238'/>";

    private static string Banknote(string edge, string face, string seal) => $"<rect x='6' y='16' width='52' height='34' rx='5' fill='{edge}' {Pen}/><rect x='12' y='22' width='40' height='22' rx='3' fill='{face}'/><circle cx='32' cy='33' r='9' fill='{seal}' {Pen}/><path d='M32 27v12M28 33h8' {Open}/>";
}
