using System.Globalization;
using Screen;

namespace Play;

/// <summary>
/// Plays the game by a list of orders, one a line, through pointer and keys as a player would, and takes pictures.
/// An order that leaves the game is the last one.
/// <code>
/// wait 2                  lets two seconds pass
/// skip 60                 lets a minute pass without drawing it
/// click 375 700           presses a point, counted in a picture of 750 x 1334 from its top left corner
/// click Settings          presses the widget, node or text of that name
/// follow                  presses what a lesson points at, or goes on to its next line
/// drag 375 900 375 400    from one point to another
/// wheel -3                turns the wheel towards the player
/// key Escape              presses a key
/// type Ada                types
/// see Language            waits until that is on the screen, and fails if it never is
/// miss Language           waits until it is not
/// world 1001              goes to another world
/// command Canteen         does what a button of the developer's workbench does, wherever it lies there
/// size 1600 900           makes the window so large
/// picture shop.png        writes what is to be seen
/// </code>
/// </summary>
public sealed class Script(Stage stage, Window window)
{
    private const int DragFrames = 15;
    private const float Patience = 20, Moment = 0.2f;

    private static readonly Vector2 Picture = new(750, 1334);

    private readonly Hand hand = new();

    /// <summary>True when everything that had to be seen was, and nothing went wrong in the game.</summary>
    public static bool Run(string file, string? saves)
    {
        var stage = Player.NewStage(new Saves(saves));
        using var window = Player.Open(stage, Picture);
        var script = new Script(stage, window);
        int number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            var words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (!stage.Device.IsRunning) break; // the game has been left
            if (words.Length == 0 || script.Obey(words[0], words[1..])) continue;
            Console.Error.WriteLine($"{file}:{number}: {line.Trim()}: it did not come to that");
            return false;
        }
        stage.Device.Quit();
        return stage.Faults.Count == 0;
    }

    private bool Obey(string order, string[] words)
    {
        var rest = string.Join(' ', words);
        switch (order)
        {
            case "wait": Wait(Number(words[0])); break;
            case "skip": stage.Play(Number(words[0])); break;
            case "click" when Point(words) is { } point: Click(point); break;
            case "click" when Find(rest) is { } widget: Click(widget.ScreenPoint); break;
            case "follow" when Await(() => Shown is not null): Click(Shown!.ScreenPoint); break;
            case "drag" when Point(words) is { } from && Point(words[2..]) is { } to: Drag(from, to); break;
            case "wheel": Do(() => hand.Turn((int)Number(words[0]))); break;
            case "key" when Enum.TryParse<Key>(words[0], out var key):
                Do(() => hand.Press(key));
                Do(() => hand.Release(key));
                break;
            case "type": Do(() => stage.Input.Type(rest)); break;
            case "see": return Await(() => Find(rest) is not null);
            case "miss": return Await(() => Find(rest) is null);
            case "world": return Travel((int)Number(words[0]));
            case "command":
                if (!AwaitOpening() || Workbench.Find(rest) is not { } command || !command.IsPossible()) return false;
                Do(command.Do);
                break;
            case "size":
                Do(() => window.SetSize(new(Number(words[0]), Number(words[1]))));
                window.Frame(); // by then the desktop has done it
                break;
            case "picture":
                window.Frame(); // what has been skipped was not drawn
                stage.Device.PictureWanted = rest;
                window.Frame();
                break;
            default: return false;
        }
        return true;
    }

    private void Wait(float seconds)
    {
        for (double end = stage.Clock.Real.Now + seconds; stage.Clock.Real.Now < end;) window.Frame();
    }

    private bool Await(Func<bool> condition)
    {
        for (double end = stage.Clock.Real.Now + Patience; !condition(); window.Frame())
            if (stage.Clock.Real.Now > end) return false;
        return true;
    }

    private bool Travel(int world)
    {
        if (!Await(IsThere)) return false;
        GameManager.Instance.SwitchScene(world);
        return Await(() => GameManager.Instance.WorldId == world && IsThere());
    }

    private static bool IsThere() => !LoadingManager.Instance.IsCovering;

    // Once its lessons are over the fair shows itself from afar, a moment after all is ready, and would take the camera back from a command.
    private bool AwaitOpening()
    {
        if (!Await(IsThere)) return false;
        if (!GameManager.Kind.IsEvent || !NoviceGuidance.Instance.isFinishGuide) return true;
        if (!Await(static () => GameManager.Instance.AllInit)) return false;
        Wait(Moment);
        return Await(static () => !CameraManager.Instance.MoveStopTween);
    }

    private void Do(Action act)
    {
        act();
        window.Frame();
    }

    private void Click(Vector2 point)
    {
        Do(() => hand.Move(point));
        Do(hand.Press);
        Do(hand.Release);
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        Do(() => hand.Move(from));
        Do(hand.Press);
        for (int i = 1; i <= DragFrames; i++) Do(() => hand.Move(Vector2.Lerp(from, to, i / (float)DragFrames)));
        Do(hand.Release);
    }

    /// <summary>The front-most thing to be seen that is called so or says so.</summary>
    private Widget? Find(string name) => stage.Screen.Node.FindAll<Widget>()
        .LastOrDefault(widget => widget.IsSeen && (widget.Node.Name == name || (widget as Text)?.Words == name));

    /// <summary>What a lesson waits for.</summary>
    private Widget? Shown =>
        new Widget?[] { GuideMaskController.Instance.Target, stage.Screen.Node.Find<TalkWindow>() }.FirstOrDefault(static widget => widget is { IsSeen: true });

    private Vector2? Point(string[] words) => words.Length >= 2 && float.TryParse(words[0], out float x) && float.TryParse(words[1], out float y)
        ? new Vector2(x, Picture.Y - y) / Picture * stage.Camera.Screen
        : null;

    private static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
