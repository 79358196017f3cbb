using Engine;
using Game;

namespace Tests;

/// <summary>Somebody at the whole fair, with all that goes on there. He can leave at any moment and come back later.</summary>
internal sealed class FairVisit
{
    private readonly Saves saves = new();
    private DateTime now = new(2026, 9, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <param name="carts">How many he has bought.</param>
    /// <param name="barns">How many barns are open and sell.</param>
    public FairVisit(int carts = 0, int barns = 0, float hour = 9)
    {
        saves.Set($"noviceGuidance_{Worlds.Harvest}", 1);
        saves.Set($"SceneNowDayTime_{Worlds.Harvest}", hour);
        saves.Set(ActivitySave.Active_Car, carts);
        foreach (var goods in Goods.All.Take(barns))
        {
            saves.Set($"Active_{goods.Type}_Level", 1);
            saves.Set($"Active_{goods.Type}_Sell", true);
        }
        Enter();
    }

    public Stage Stage { get; private set; } = null!;

    /// <summary>Starts the program anew, whatever has ended it before.</summary>
    public void Enter(double secondsLater = 0)
    {
        if (Stage is not null) now = Stage.Clock.Utc.AddSeconds(secondsLater);
        Stage = new Stage(new Clock(now), saves) { Random = new Random(1) };
        Stage.Load(() => Scenes.Open(Worlds.Harvest));
        Stage.Play(seconds: 10);
    }
}
