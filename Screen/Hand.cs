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
    private enum Kind : uint
    {
        KeyUp = 1,
        KeyDown = 2,
        ButtonUp = 5,
        ButtonDown = 6,
        PointerMoved = 7,
    }

    public void Move(Vector2 pixel) => Play(Kind.PointerMoved, (int)pixel.X, Raylib.GetScreenHeight() - (int)pixel.Y);
    public void Press() => Play(Kind.ButtonDown, (int)MouseButton.Left);
    public void Release() => Play(Kind.ButtonUp, (int)MouseButton.Left);
    public void Turn(int notches) => Mouse.Turned += notches;
    public void Press(Key key) => Play(Kind.KeyDown, (int)key);
    public void Release(Key key) => Play(Kind.KeyUp, (int)key);

    private static void Play(Kind kind, int first, int second = 0)
    {
        var played = new AutomationEvent { Type = (uint)kind };
        played.Params[0] = first;
        played.Params[1] = second;
        Raylib.PlayAutomationEvent(played);
    }
}
