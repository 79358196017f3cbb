using System.Numerics;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>
/// Notices what the player does and hands it to the game. A click can be shorter than a frame where the processor has to draw,
/// so one looks several times a frame; and a press and its release never reach the game in the same one.
/// </summary>
internal sealed class InputReader
{
    private static readonly Key[] Keys = Enum.GetValues<Key>();

    private readonly Queue<Action<Input>> clicks = new();
    private readonly List<Action<Input>> others = [];

    /// <summary>The player has closed the window.</summary>
    public bool WantsToLeave { get; private set; }

    /// <summary>Asks the desktop for news in the middle of a frame.</summary>
    public void Look()
    {
        Raylib.PollInputEvents();
        Read();
    }

    public void Hand(Input input)
    {
        Read();
        if (clicks.TryDequeue(out var click)) click(input);
        if (clicks.Count == 0) input.Move(Pointer());
        foreach (var other in others) other(input);
        others.Clear();
    }

    private void Read()
    {
        WantsToLeave |= Raylib.WindowShouldClose(); // it says so only until one looks again
        var pointer = Pointer();
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            clicks.Enqueue(input =>
            {
                input.Move(pointer);
                input.Press();
            });
        if (Raylib.IsMouseButtonReleased(MouseButton.Left))
            clicks.Enqueue(input =>
            {
                input.Move(pointer);
                input.Release();
            });
        float wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0) others.Add(input => input.Turn(wheel));
        foreach (var key in Keys)
        {
            var same = (KeyboardKey)key;
            if (Raylib.IsKeyPressed(same) || Raylib.IsKeyPressedRepeat(same)) others.Add(input => input.Press(key));
            if (Raylib.IsKeyReleased(same)) others.Add(input => input.Release(key));
        }
        for (int letter = Raylib.GetCharPressed(); letter > 0; letter = Raylib.GetCharPressed())
        {
            var typed = char.ConvertFromUtf32(letter);
            others.Add(input => input.Type(typed));
        }
    }

    // The game counts from the bottom.
    private static Vector2 Pointer() => Raylib.GetMousePosition() with { Y = Raylib.GetScreenHeight() - Raylib.GetMousePosition().Y };
}
