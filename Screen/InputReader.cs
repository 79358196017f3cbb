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
        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) Click(static input => input.Press());
        if (Raylib.IsMouseButtonReleased(MouseButton.Left)) Click(static input => input.Release());
        float wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0) Turn(wheel);
        foreach (var key in Keys)
        {
            var same = (KeyboardKey)key;
            if (Raylib.IsKeyPressed(same) || Raylib.IsKeyPressedRepeat(same)) Press(key);
            if (Raylib.IsKeyReleased(same)) Release(key);
        }
        for (int letter = Raylib.GetCharPressed(); letter > 0; letter = Raylib.GetCharPressed()) Type(char.ConvertFromUtf32(letter));
    }

    // What remembers something is made here alone, so that looking costs no memory while nothing happens.
    private void Click(Action<Input> act)
    {
        var pointer = Pointer();
        clicks.Enqueue(input =>
        {
            input.Move(pointer);
            act(input);
        });
    }

    private void Turn(float wheel) => others.Add(input => input.Turn(wheel));
    private void Press(Key key) => others.Add(input => input.Press(key));
    private void Release(Key key) => others.Add(input => input.Release(key));
    private void Type(string typed) => others.Add(input => input.Type(typed));

    // The game counts from the bottom.
    private static Vector2 Pointer() => Raylib.GetMousePosition() with { Y = Raylib.GetScreenHeight() - Raylib.GetMousePosition().Y };
}
