using System.Numerics;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>
/// Does with pointer, wheel and keys what a player would. The window cannot tell the difference.
/// Each takes effect in the next frame; pixels count from the bottom left.
/// </summary>
public sealed unsafe class Hand
{
    private enum Happening : uint
    {
        KeyUp = 1,
        KeyDown = 2,
        ButtonUp = 5,
        ButtonDown = 6,
        PointerMoved = 7,
        WheelTurned = 8,
    }

    public void Move(Vector2 pixel) => Play(Happening.PointerMoved, (int)pixel.X, Raylib.GetScreenHeight() - (int)pixel.Y);
    public void Press() => Play(Happening.ButtonDown, (int)MouseButton.Left);
    public void Release() => Play(Happening.ButtonUp, (int)MouseButton.Left);
    public void Turn(int notches) => Play(Happening.WheelTurned, 0, notches);
    public void Press(Key key) => Play(Happening.KeyDown, (int)key);
    public void Release(Key key) => Play(Happening.KeyUp, (int)key);

    private static void Play(Happening what, int first, int second = 0)
    {
        var happening = new AutomationEvent { Type = (uint)what };
        happening.Params[0] = first;
        happening.Params[1] = second;
        Raylib.PlayAutomationEvent(happening);
    }
}
