namespace Game;

// A handful of icons bursts out of a point, scatters and flies to where the thing is counted.
public sealed partial class UIEffect
{
    private const int FLY_MAX = 10;
    private const float PanelCloses = 0.3f, BelowCounter = 80;
    private const float NextSeconds = 0.1f, LastSeconds = 0.4f, ScatterSeconds = 0.8f, RestSeconds = 0.3f, FlySeconds = 0.5f;

    private readonly Dictionary<string, Widget> dicSignUIPosition = [];
    private readonly Dictionary<string, Action> dicSignEndCallback = [];

    // Where every icon stands for one thing.
    private readonly HashSet<string> countedFlights = ["PiggyBankButton", "DirectorExpMachine", "PiggyBankActivityButton", "EventProgressButton"];

    // How many icons fly and how far they scatter. A flight between two points keeps what the flight before it had.
    private float flyCountScale = 1, flyRangeScale = 1;

    /// <summary>Says where things with that key fly to, and what happens there whenever one arrives.</summary>
    public void SignUIEndPosition(string nameKey, Widget target, Action? endCallback = null)
    {
        dicSignUIPosition[nameKey] = target;
        if (endCallback is not null) dicSignEndCallback[nameKey] = dicSignEndCallback.GetValueOrDefault(nameKey) + endCallback;
    }

    /// <summary>A large flight from what has just been pressed, or else from the middle of the screen.</summary>
    public static void FlyResCenter(ResourcesType resources, int amount) => FlyResCenter(resources.ToString(), resources, amount);

    public static void FlyResCenter(string targetKey, ResourcesType resources, int amount) =>
        Instance.Run(Instance.FlyFromThePress(targetKey, resources, amount));

    /// <summary>A flight from a point to the counter of the resource.</summary>
    public static void FlyResources(ResourcesType resources, Vector2 start, int amount) => FlyResources(resources.ToString(), resources, start, amount);

    public static void FlyResources(string targetKey, ResourcesType resources, Vector2 start, int amount)
    {
        (Instance.flyCountScale, Instance.flyRangeScale) = (1, 1);
        Instance.FlyRes(targetKey, resources, start, amount, fxBgScale: 0.5f);
    }

    /// <summary>Exactly so many icons from one point to another.</summary>
    public static void FlyResources(ResourcesType resources, Vector2 start, Vector2 end, int amount, Action endCallback)
    {
        (Instance.flyCountScale, Instance.flyRangeScale) = (1, 1);
        Instance.Fly(resources, start, () => end, amount, endCallback);
    }

    public static void FlyResources(ResourcesType resources, Vector2 start, Vector2 end) =>
        Instance.Fly(resources, start, () => end, Instance.UsualCount, null);

    public void FlyRes(string nameKey, ResourcesType resources, Vector2 start, int amount, float fxBgScale)
    {
        if (FindTarget(nameKey) is not { } target)
        {
            Stage.Log.Info($"There is no place on the screen where {nameKey} could fly.");
            return;
        }
        (target as HudButton)?.ComeForward(); // it may hang among the other keys
        Run(Spread(Icons.Rays, ToCanvas(start), 320 * fxBgScale, seconds: 0.6f));
        Fly(resources, start, () => target.ScreenPoint, countedFlights.Contains(nameKey) ? amount : UsualCount, dicSignEndCallback.GetValueOrDefault(nameKey));
    }

    /// <summary>
    /// Most panels close when something has been taken. Over one that stays open nothing flies: there the icons come from just below their counter.
    /// </summary>
    private async Routine FlyFromThePress(string targetKey, ResourcesType resources, int amount)
    {
        var pressed = Stage.Input is { WasReleased: true, IsOnInterface: true } input ? input.Pointer : Stage.Camera.Screen / 2;
        double end = Stage.Clock.Real.Now + PanelCloses;
        await Until(() => !UIWindown.Instance.HaveUI() || Stage.Clock.Real.Now >= end);
        bool isCovered = UIWindown.Instance.HaveUI();
        (flyCountScale, flyRangeScale) = isCovered ? (1, 1) : (3, 4);
        var start = isCovered && FindTarget(targetKey) is { } counter
            ? counter.ScreenPoint - BelowCounter * Stage.Screen.Node.Scale * Vector2.UnitY
            : pressed;
        FlyRes(targetKey, resources, start, amount, fxBgScale: isCovered ? 0.5f : 1);
    }

    private Widget? FindTarget(string nameKey) =>
        dicSignUIPosition.GetValueOrDefault(nameKey) is { } target && target.Exists() && target is not HudButton { IsThere: false } ? target : null;

    private int UsualCount => (int)MathF.Round(flyCountScale * FLY_MAX);

    private void Fly(ResourcesType resources, Vector2 start, Func<Vector2> end, int count, Action? arrived)
    {
        for (int i = 0; i < count; i++) Run(Fly(Icons.Of(resources), ToCanvas(start), end, MathF.Min(i * NextSeconds, LastSeconds), arrived));
    }

    private async Routine Fly(Picture picture, Vector2 start, Func<Vector2> end, float delay, Action? arrived)
    {
        var spark = Take(picture, start, side: 52);
        _ = spark.SlideTo(start + Ring(20, 50 * flyRangeScale), ScatterSeconds);
        _ = spark.ScaleTo(1, 0.2f);
        await Seconds(delay + RestSeconds);
        await spark.SlideTo(ToCanvas(end()), FlySeconds, Ease.InOut);
        Return(spark);
        arrived?.Invoke();
    }
}
