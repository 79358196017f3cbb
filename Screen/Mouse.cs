using System.Numerics;

namespace Screen;

/// <summary>
/// Hears all that the mouse does. Raylib keeps only its last state: a click shorter than a frame would be lost, as taps on a touchpad often are, a longer one
/// would forget where it was made, and of several turns of the wheel one would be left.
/// </summary>
internal static unsafe partial class Mouse
{
    /// <summary>Presses and releases that nobody has taken yet, in pixels from the top left.</summary>
    public static Queue<(Vector2 At, bool IsDown)> Clicks { get; } = new();

    /// <summary>Notches of the wheel that nobody has taken yet.</summary>
    public static float Turned { get; set; }

    /// <summary>Begins with the window that has just been opened.</summary>
    public static void Hear()
    {
        Clicks.Clear();
        Turned = 0;
        if (OperatingSystem.IsWindows()) HearMessages();
        else if (OperatingSystem.IsMacOS()) HearView();
        else HearScreen();
    }
}
