namespace Game;

/// <summary>Where a nun stands and makes something in an event. It keeps what has been begun, even when another nun goes on with it.</summary>
public sealed class EventUnitSeat : Component
{
    private const float Tick = 0.1f, BarHeight = 2.6f;

    private readonly WorkPlace place;
    private Bar? bar;
    private bool isPaid, hasComplained;
    private float progress;

    public EventUnitSeat(EventBuild building, WorkPlace place)
    {
        (Build, this.place) = (building, place);
        (At, Yaw) = (place.At, place.Yaw);
    }

    /// <summary>Who works here, also while she is on her way or in bed.</summary>
    public ActivityNuns? character { get; internal set; }

    /// <summary>The building it belongs to.</summary>
    public EventBuild Build { get; }

    /// <summary>Whether the nun is here and has to wait for something that her work is made of.</summary>
    public bool IsShort { get; private set; }

    /// <summary>Where she comes to a stop before she takes her place.</summary>
    internal Vector3 Approach => Position + Vector3.Transform(place.Approach, Node.Parent!.Turn);

    private EventBuildingStagingData Data => Build.Data;

    protected override void OnStart()
    {
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = Position + BarHeight * Vector3.UnitY;
    }

    /// <summary>Lets a nun come and make one batch after another, until she is told something else.</summary>
    internal async Routine Work(ActivityNuns nun)
    {
        await nun.Hurry(Approach);
        nun.Stand(Position, Node.Forward);
        if (place.Holds != PropName.None) nun.cProp.ShowProp(place.Holds);
        bar!.Show();
        try
        {
            while (true) await MakeBatch(nun);
        }
        finally
        {
            IsShort = false;
            bar.Hide();
            if (place.Holds != PropName.None) nun.cProp.ResetProp(place.Holds);
        }
    }

    private async Routine MakeBatch(ActivityNuns nun)
    {
        if (!isPaid && !Pay()) await WaitForGoods(nun);
        else hasComplained = false;
        isPaid = true;
        bar!.EventPause(true);
        nun.PlayAnimation(place.Motion);
        float seconds = Data.GetCreateTime();
        await Until(() =>
        {
            progress += Delta;
            bar.SetBar(progress / seconds);
            return progress >= seconds;
        });
        progress -= seconds; // what is left of this frame counts for the next batch, so that work takes equally long at any frame rate
        isPaid = false;
        GameManager.Instance.ActivityBuildAdd(Data.ConsumeData, bar.Position, $"ActivityBuild{Data.BuildingId}");
    }

    /// <summary>Waits for what the work is made of. The player hears of it once, until the work has gone on without a stop.</summary>
    private async Routine WaitForGoods(ActivityNuns nun)
    {
        if (!hasComplained) Build.SayWhatIsMissing();
        hasComplained = IsShort = true;
        bar!.EventPause(false);
        nun.PlayAnimation("Idle");
        while (!Pay()) await Seconds(Tick);
        IsShort = false;
    }

    /// <summary>Takes what a batch is made of, all of it or nothing.</summary>
    private bool Pay()
    {
        var made = Data.GetCreateNumber();
        ResourcesData[] needs = [.. Data.Needs.Select(need => new ResourcesData(need.Goods.Type, made * need.Share))];
        if (!Array.TrueForAll(needs, Wallet.Holds)) return false;
        foreach (var need in needs) Wallet.Pay(need, "BuildingProduction");
        return true;
    }
}
