namespace Game;

// The niches of the wall of honour.
public static partial class Icons
{
    public static readonly Icon
        LitNiche = new(Niche("#ffe7a0", "#fff8dc", "#e0b45c")),
        DarkNiche = new(Niche("#b39a86", "#b39a86", "#8f7665"));

    public static readonly Icon DustPuff = new("<path d='M16 51C3 51 2 37 13 33 11 19 28 14 34 24c9-8 21 0 17 11 11 3 9 16-3 16z' fill='#fff6e2' stroke='#cfae7c' stroke-width='3'/><path d='M14 45c6 3 26 3 36 0' stroke='#e6d0a6' stroke-width='4' fill='none' stroke-linecap='round'/>");

    private static string Niche(string wall, string light, string shade) =>
        $"<path d='M8 60V29a24 24 0 0 1 48 0v31z' fill='#efe0c2' stroke='#5a2f1c' stroke-width='2'/><path d='M13 57V29a19 19 0 0 1 38 0v28z' fill='{shade}'/><path d='M17 57V30a17 18 0 0 1 34-3v30z' fill='{wall}'/><path d='M24 57V30a10 12 0 0 1 20 0v27z' fill='{light}'/><path d='M13 57V29a19 19 0 0 1 38 0v28z' fill='none' stroke='#5a2f1c' stroke-width='1.500'/><rect x='5' y='54' width='54' height='9' rx='2.500' fill='#d9c09a' stroke='#5a2f1c' stroke-width='2'/>";
}
