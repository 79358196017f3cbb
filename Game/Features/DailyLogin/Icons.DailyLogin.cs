namespace Game;

// The windows of the week's gifts.
public static partial class Icons
{
    public static readonly Icon
        ShutWindow = new(Window("#5fa893", "<path d='M32 6v46M15 26h13M15 33h13M15 40h13M15 47h13M36 26h13M36 33h13M36 40h13M36 47h13' stroke='#3f7d6b' stroke-width='2.500' stroke-linecap='round'/>")),
        LitWindow = new($"<circle cx='32' cy='31' r='31' fill='#ffe28a' fill-opacity='.6'/><path d='M11 24L1 19v33l10 2zM53 24l10-5v33l-10 2z' fill='#5fa893' stroke='#5a2f1c' stroke-width='2' stroke-linejoin='round'/>{Window("#ffe79a", "<path d='M16 24c1-7 6-12 12-13' stroke='#fffbe6' stroke-width='3' fill='none' stroke-linecap='round'/>")}"),
        DarkWindow = new(Window("#8fb0c9", "<path d='M32 7v45M12 31h40' stroke='#fff6e0' stroke-width='3'/>"));

    private static string Window(string glass, string bars) =>
        $"<path d='M8 53V26a24 24 0 0 1 48 0v27z' fill='#fff6e0' stroke='#5a2f1c' stroke-width='2.200'/><path d='M12 53V26a20 20 0 0 1 40 0v27z' fill='{glass}'/>{bars}<path d='M12 53V26a20 20 0 0 1 40 0v27z' fill='none' stroke='#5a2f1c' stroke-width='1.600'/><rect x='3' y='51' width='58' height='11' rx='3' fill='#d9b27a' stroke='#5a2f1c' stroke-width='2'/>";
}
