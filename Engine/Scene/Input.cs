using System.Numerics;

namespace Engine;

/// <summary>The keys the game knows.</summary>
public enum Key
{
    Space = 32,
    D0 = 48, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    A = 65, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Escape = 256, Enter, Tab, Backspace, Insert, Delete, Right, Left, Down, Up, PageUp, PageDown, Home, End,
    F1 = 290, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    LeftShift = 340, LeftControl, LeftAlt, LeftCommand, RightShift, RightControl, RightAlt, RightCommand,
}

/// <summary>
/// What the player does with pointer, wheel and keys. Pixels count from the bottom left.
/// What is called "in this frame" is false again in the next one. The window that shows the game calls the methods before a frame.
/// </summary>
public sealed class Input(ScreenCanvas screen)
{
    private readonly HashSet<Key> pressed = [], repeated = [], held = [];

    public Vector2 Pointer { get; private set; }

    /// <summary>The way the pointer went since the last frame.</summary>
    public Vector2 Way { get; private set; }

    public bool IsDown { get; private set; }

    /// <summary>The pointer was pressed in this frame, on the interface or in the world.</summary>
    public bool WasPressed { get; private set; }

    /// <summary>The pointer was let go in this frame.</summary>
    public bool WasReleased { get; private set; }

    /// <summary>The interface has taken the last press: the world takes no notice of it until it is let go.</summary>
    public bool IsOnInterface { get; private set; }

    /// <summary>Notches of the wheel in this frame, away from the player above 0.</summary>
    public float Wheel { get; private set; }

    /// <summary>What was typed in this frame.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>The key went down in this frame. While a text field is typed in, only Escape counts.</summary>
    public bool Pressed(Key key) => pressed.Contains(key) && (screen.Focus is null || key == Key.Escape);

    /// <summary>The key is down, or was for a moment. While a text field is typed in, none is.</summary>
    public bool Holds(Key key) => IsHeld(key) && screen.Focus is null;

    /// <summary>Whether the text field that is typed in hears the key, again and again while it is held.</summary>
    internal bool Edits(Key key) => pressed.Contains(key) || repeated.Contains(key);

    /// <summary>While it is held, keys select letters instead of passing them.</summary>
    internal bool Selects => IsHeld(Key.LeftShift) || IsHeld(Key.RightShift);

    /// <summary>While it is held, letters are commands.</summary>
    internal bool Commands => IsHeld(Key.LeftControl) || IsHeld(Key.RightControl) || IsHeld(Key.LeftCommand) || IsHeld(Key.RightCommand);

    /// <summary>The player is doing something in this frame, beside moving the pointer.</summary>
    internal bool IsUsed => IsDown || WasReleased || pressed.Count > 0 || Typed.Length > 0;

    private bool IsHeld(Key key) => held.Contains(key) || pressed.Contains(key);

    public void Move(Vector2 pixel)
    {
        Way += pixel - Pointer;
        Pointer = pixel;
        if (IsDown && IsOnInterface) screen.Move(pixel);
    }

    public void Press()
    {
        if (IsDown) return;
        IsDown = WasPressed = true;
        IsOnInterface = screen.Press(Pointer);
    }

    public void Release()
    {
        if (!IsDown) return;
        IsDown = false;
        WasReleased = true;
        if (IsOnInterface) screen.Release(Pointer);
    }

    /// <summary>Passes on a turn of the wheel: it moves a list under the pointer, or else is there for the world.</summary>
    public void Turn(float notches)
    {
        if (notches != 0 && !screen.Turn(Pointer, notches)) Wheel += notches;
    }

    public void Type(string text) => Typed += text;

    public void Press(Key key)
    {
        pressed.Add(key);
        held.Add(key);
    }

    public void Release(Key key) => held.Remove(key);

    /// <summary>The key is still held, which a text field takes for another press.</summary>
    public void Repeat(Key key) => repeated.Add(key);

    internal void EndFrame()
    {
        WasPressed = WasReleased = false;
        Way = default;
        Wheel = 0;
        Typed = "";
        pressed.Clear();
        repeated.Clear();
    }
}
