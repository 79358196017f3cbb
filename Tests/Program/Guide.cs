using System.Drawing;
using System.Numerics;
using Engine;
using Game;

namespace Tests;

/// <summary>Knows where things are in a window of any size, since the same game is played here without one.</summary>
internal sealed class Guide
{
    public const string Escape = "Escape";

    private const int Greetings = 10;

    private readonly Run run;

    public Guide(Saves saves)
    {
        run = new Run(saves, start: DateTime.UtcNow);
        run.Enter();
        for (int i = 0; i < Greetings; i++) GoHome();
    }

    /// <summary>
    /// Where to click, one thing after the other, beginning with the home screen; and nothing where that key is to be pressed.
    /// Things are called by their names or by what stands on them.
    /// </summary>
    public Vector2?[] Find(Size window, params string[] things)
    {
        run.Stage.Screen.Resize(new(window.Width, window.Height));
        GoHome();
        var way = new Vector2?[things.Length];
        for (int i = 0; i < things.Length; i++)
        {
            if (things[i] == Escape) UIWindown.Instance.HideCurUI();
            else if (Find(things[i]) is var place)
            {
                way[i] = place with { Y = window.Height - place.Y };
                if (i < things.Length - 1) run.Press(place); // what the last one does is up to the player
            }
            run.Play(seconds: 1);
        }
        return way;
    }

    private Vector2 Find(string thing)
    {
        run.Stage.Screen.Arrange();
        return run.Stage.Screen.Node.FindAll<Widget>().ToArray()
            .Last(widget => widget.IsSeen && (widget.Node.Name == thing || (widget as Text)?.Words == thing)).ScreenPoint;
    }

    private void GoHome()
    {
        do
        {
            if (UIWindown.Instance.HaveUI()) UIWindown.Instance.HideCurUI();
            run.Play(seconds: 1);
        }
        while (UIWindown.Instance.HaveUI());
    }
}
