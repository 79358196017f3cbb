using System.Numerics;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>Where the window stands on the monitor and how large it is: as the player left it, and the first time as suits the monitor.</summary>
internal sealed class Placement(Saves saves, Quality quality)
{
    private const string Width = "WindowWidth", Height = "WindowHeight", IsFull = "WindowIsFull";
    private const int Monitor = 0; // the player's main one
    private const float ShareOfMonitor = 0.92f, Widest = 16 / 9f;
    private const float ShareAboveBar = 0.88f; // the Dock and the task bar lie over the foot of every window that reaches so far
    private const int MostPixels = 1_300_000; // for a processor that has to draw them

    private Vector2 size;

    public void Restore()
    {
        var room = new Vector2(Raylib.GetMonitorWidth(Monitor), Raylib.GetMonitorHeight(Monitor));
        if (room.Y <= 0) return;
        var most = OperatingSystem.IsLinux() ? room : room with { Y = ShareAboveBar * room.Y };
        var left = new Vector2(saves.Get(Width, 0), saves.Get(Height, 0));
        size = left.X > 0 && left.Y > 0 ? Vector2.Min(left, most) : Suiting(most);
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        var corner = Raylib.GetMonitorPosition(Monitor) + (room - size) / 2;
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        if (saves.Get(IsFull, false)) Raylib.MaximizeWindow();
    }

    /// <summary>Remembers the size that the player has given the window.</summary>
    public void Remember(Vector2 now)
    {
        saves.Set(IsFull, (bool)Raylib.IsWindowMaximized());
        if (now == size || Raylib.IsWindowMaximized()) return;
        size = now;
        saves.Set(Width, (int)size.X);
        saves.Set(Height, (int)size.Y);
    }

    private Vector2 Suiting(Vector2 room)
    {
        var suiting = ShareOfMonitor * room with { X = MathF.Min(room.X, Widest * room.Y) };
        if (quality == Quality.Plain) suiting *= MathF.Min(1, MathF.Sqrt(MostPixels / (suiting.X * suiting.Y)));
        return new(MathF.Round(suiting.X), MathF.Round(suiting.Y));
    }
}
