using Engine;
using Game;

namespace Tests;

/// <summary>Somebody at the whole fair, with all that goes on there. He can leave at any moment and come back later.</summary>
internal sealed class FairVisit
{
    private readonly Saves saves = new();
    private readonly int luck;
    private DateTime now = new(2026, 9, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <param name="carts">How many he has bought.</param>
    /// <param name="barns">How many barns are open and sell.</param>
    /// <param name="isNew">He has never been there, and somebody shows him round.</param>
    public FairVisit(int carts = 0, int barns = 0, float hour = 9, bool isNew = false, int luck = 1)
    {
        this.luck = luck;
        if (!isNew) saves.Set($"noviceGuidance_{Worlds.Harvest}", 1);
        saves.Set($"SceneNowDayTime_{Worlds.Harvest}", hour);
        saves.Set(ActivitySave.Active_Car, carts);
        foreach (var goods in Goods.All.Take(barns))
        {
            saves.Set($"Active_{goods.Type}_Level", 1);
            saves.Set($"Active_{goods.Type}_Sell", true);
        }
        Enter(seconds: isNew ? 1 : 10);
    }

    public Stage Stage { get; private set; } = null!;

    /// <summary>Starts the program anew, whatever has ended it before.</summary>
    public void Enter(double secondsLater = 0, float seconds = 10)
    {
        if (Stage is not null) now = Stage.Clock.Utc.AddSeconds(secondsLater);
        Stage = new Stage(new Clock(now), saves) { Random = new Random(luck) };
        Stage.Load(() => Scenes.Open(Worlds.Harvest));
        Stage.Play(seconds);
    }

    public void Hear<T>(Action<T> hear) where T : class => Stage.Root.Add(new Ear<T>(hear));

    /// <summary>A short press in the middle of something.</summary>
    public void Press(Widget widget)
    {
        Stage.Screen.Arrange();
        Stage.Input.Move(widget.ScreenPoint);
        Stage.Input.Press();
        Stage.Frame(1 / 60f);
        Stage.Input.Release();
        Stage.Frame(1 / 60f);
    }

    private sealed class Ear<T>(Action<T> hear) : Component where T : class
    {
        protected override void OnCreate() => Hear(hear);
    }
}
