using System.Numerics;
using System.Text;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>Notices what the player does and hands it to the game: everything, however short it was and however long a picture takes.</summary>
internal sealed class InputReader
{
    private static readonly Key[] Keys = Enum.GetValues<Key>();

    private readonly Queue<(Vector2 At, bool IsDown)> clicks = new();
    private readonly List<Action<Input>> others = [];
    private readonly List<Key> held = [];
    private bool isDown;

    /// <summary>The player has closed the window.</summary>
    public bool WantsToLeave { get; private set; }

    /// <summary>How many frames the game needs for what has happened: one for each press and each release.</summary>
    public int Frames => Math.Max(clicks.Count, 1);

    /// <summary>Notices what the desktop has told when it was last asked, and what a <see cref="Screen.Hand"/> has done since then.</summary>
    public void Read()
    {
        WantsToLeave |= Raylib.WindowShouldClose(); // it says so only until one looks again
        if (Mouse.Clicks.Count == 0) Click(Raylib.GetMousePosition(), Raylib.IsMouseButtonDown(MouseButton.Left)); // not every release is heard
        while (Mouse.Clicks.TryDequeue(out var click)) Click(click.At, click.IsDown);
        if (Mouse.Turned != 0) Turn(Mouse.Turned);
        Mouse.Turned = 0;
        for (int key = Raylib.GetKeyPressed(); key > 0; key = Raylib.GetKeyPressed()) Press((Key)key);
        for (int i = held.Count - 1; i >= 0; i--)
            if (!Raylib.IsKeyDown((KeyboardKey)held[i])) Release(i);
        foreach (var key in Keys)
            if (Raylib.IsKeyPressedRepeat((KeyboardKey)key)) Repeat(key);
        for (int letter = Raylib.GetCharPressed(); letter > 0; letter = Raylib.GetCharPressed())
            if (Rune.IsValid(letter)) Type(char.ConvertFromUtf32(letter));
    }

    /// <summary>Hands on what one frame can take. A click is where it was made, wherever the pointer has gone since.</summary>
    public void Hand(Input input)
    {
        bool isClick = clicks.TryDequeue(out var click);
        input.Move(FromBelow(isClick ? click.At : Raylib.GetMousePosition()));
        if (isClick && click.IsDown) input.Press();
        else if (isClick) input.Release();
        foreach (var other in others) other(input);
        others.Clear();
    }

    private void Click(Vector2 at, bool isDown)
    {
        if (isDown != this.isDown) clicks.Enqueue((at, this.isDown = isDown));
    }

    // Methods of their own: inside Read these lambdas would cost memory in every frame, also while nothing happens.
    private void Turn(float wheel) => others.Add(input => input.Turn(wheel));

    private void Press(Key key)
    {
        held.Add(key);
        others.Add(input => input.Press(key));
    }

    private void Release(int index)
    {
        var key = held[index];
        held.RemoveAt(index);
        others.Add(input => input.Release(key));
    }

    private void Repeat(Key key) => others.Add(input => input.Repeat(key));
    private void Type(string typed) => others.Add(input => input.Type(typed));

    // The game counts from the bottom.
    private static Vector2 FromBelow(Vector2 pixel) => pixel with { Y = Raylib.GetScreenHeight() - pixel.Y };
}
