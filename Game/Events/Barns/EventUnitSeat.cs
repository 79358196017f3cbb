using System.Globalization;

namespace Game;

/// <summary>Where a nun stands and makes something in an event. It keeps what has been begun, whoever goes on with it.</summary>
public sealed class EventUnitSeat : Component
{
    private const float Tick = 0.1f, BarHeight = 2.6f;

    private readonly WorkPlace place;
    private Bar? bar;
    private bool isPaid;
    private float progress;

    public EventUnitSeat(EventBuild building, WorkPlace place)
    {
        (Build, this.place) = (building, place);
        (At, Yaw) = (place.At, place.Yaw);
    }

    /// <summary>Who works here, also while she is on her way or in bed.</summary>
    public ActivityNuns? character { get; internal set; }

    /// <summary>Somebody is there, but something is missing for the next batch.</summary>
    public bool IsShort { get; private set; }

    /// <summary>The building it belongs to.</summary>
    public EventBuild Build { get; }

    private EventBuildingStagingData Data => Build.Data;

    protected override void OnStart()
    {
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = Position + BarHeight * Vector3.UnitY;
    }

    /// <summary>She comes and makes one batch after another, until she is told something else.</summary>
    internal async Routine Work(ActivityNuns nun)
    {
        await nun.Hurry(Position);
        nun.Stand(Position, Node.Forward);
        if (place.Holds != PropName.None) nun.cProp.ShowProp(place.Holds);
        bar!.Show();
        try
        {
            while (true) await MakeBatch(nun);
        }
        finally
        {
            bar.Hide();
            if (place.Holds != PropName.None) nun.cProp.ResetProp(place.Holds);
        }
    }

    private async Routine MakeBatch(ActivityNuns nun)
    {
        while (!isPaid && !(isPaid = Pay()))
        {
            IsShort = true;
            bar!.EventPause(false);
            nun.PlayAnimation("Idle");
            await Seconds(Tick);
        }
        IsShort = false;
        bar!.EventPause(true);
        nun.PlayAnimation(place.Motion);
        while (progress < Data.GetCreateTime())
        {
            await Seconds(Tick);
            progress += Tick;
            bar.SetBar(progress / Data.GetCreateTime());
        }
        (progress, isPaid) = (0, false);
        GameManager.Instance.ActivityBuildAdd(Data.ConsumeData, bar.Position, $"ActivityBuild{Data.BuildingId}");
    }

    /// <summary>Takes what a batch is made of, all of it or nothing.</summary>
    private bool Pay()
    {
        var made = Data.GetCreateNumber();
        var needs = Data.ConsumeData.ConsumeStr.Select(need => need.Split(':'))
            .Select(need => new ResourcesData(GameManager.Instance.GetActivityCoin(need[0]), made * float.Parse(need[1], CultureInfo.InvariantCulture)))
            .ToArray();
        if (!Array.TrueForAll(needs, Wallet.Holds)) return false;
        foreach (var need in needs) Wallet.Pay(need, "BuildingProduction");
        return true;
    }
}
