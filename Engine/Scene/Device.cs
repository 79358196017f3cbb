using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What the game knows of the program around it. The window that shows the game calls the three methods.</summary>
public sealed class Device(Saves saves)
{
    private static readonly Version Release = typeof(Device).Assembly.GetName().Version!;

    private volatile bool isRunning = true;

    /// <summary>Where a picture of what is to be seen shall be written after this frame; nothing if none is wanted.</summary>
    public string? PictureWanted { get; set; }

    /// <summary>The window has come to the front or gone from it.</summary>
    public Signal<bool> Focused { get; } = new();

    /// <summary>The game rests, or goes on. While it rests there are no frames.</summary>
    public Signal<bool> Paused { get; } = new();

    public Signal Quitting { get; } = new();

    public bool HasFocus { get; private set; } = true;
    public bool IsPaused { get; private set; }

    /// <summary>False once the program is ending. Any thread may ask.</summary>
    public bool IsRunning => isRunning;

    /// <summary>The language the machine is set to, as two letters: en, de.</summary>
    public string Language { get; set; } = ReadLanguage();

    /// <summary>How the language of the game writes numbers.</summary>
    public CultureInfo Numbers { get; set; } = CultureInfo.InvariantCulture;

    public string Version => Release.ToString(3);
    public int Build => Release.Revision;

    /// <summary>Opens a page in whatever the machine reads pages with; false if it has nothing. Without a player in front of it nobody does.</summary>
    public Func<string, bool>? OpenPage { get; set; }

    /// <summary>Words that are copied from one program to another. Without a window there are none.</summary>
    public (Func<string> Read, Action<string> Write)? Clipboard { get; set; }

    public void Focus(bool hasFocus)
    {
        if (HasFocus == hasFocus) return;
        HasFocus = hasFocus;
        Focused.Send(hasFocus);
        if (!hasFocus) saves.Write();
    }

    public void Pause(bool isPaused)
    {
        if (IsPaused == isPaused) return;
        IsPaused = isPaused;
        Paused.Send(isPaused);
        if (isPaused) saves.Write();
    }

    /// <summary>The program ends. When this returns, everything is saved.</summary>
    public void Quit()
    {
        if (!isRunning) return;
        Focus(false);
        Pause(true);
        isRunning = false;
        Quitting.Send();
        saves.Write();
    }

    // The program itself runs without a culture, so that numbers read and write the same everywhere.
    private static string ReadLanguage()
    {
        var locale = OperatingSystem.IsWindows()
            ? new string(AskWindows())
            : new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable).FirstOrDefault(set => !string.IsNullOrEmpty(set)) ?? "";
        return locale.Length >= 2 && char.IsAsciiLetter(locale[1]) && locale != "POSIX" ? locale[..2].ToLowerInvariant() : "en";

        static char[] AskWindows()
        {
            var name = new char[85];
            return LCIDToLocaleName(GetUserDefaultUILanguage(), name, name.Length, 0) > 0 ? name : []; // that of the region may be another
        }
    }

    [DllImport("kernel32")] private static extern ushort GetUserDefaultUILanguage();

    [DllImport("kernel32", CharSet = CharSet.Unicode)]
    private static extern int LCIDToLocaleName(uint language, [Out] char[] name, int length, uint options);
}
