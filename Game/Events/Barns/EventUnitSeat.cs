using System.Globalization;

namespace Game;

/// <summary>Where a nun stands and makes something in an event. It keeps what has been begun, whoever goes on with it.</summary>
public sealed class EventUnitSeat : Component
{
    private const float Tick = 0.1f, BarHeight = 2.6f;

    private Bar? bar;
    private bool isPaid;
    private float progress;

    /// <summary>What she does while she works, and while something is missing.</summary>
    public string WorkAnim { get; init; } = "Fumbling";

    public string IdleAnim { get; init; } = "Idle";

    /// <summary>What she holds.</summary>
    public PropName Holds { get; init; } = PropName.None;

    /// <summary>Who works here, also while she is on her way or in bed.</summary>
    public ActivityNuns? character { get; internal set; }

    /// <summary>The building it belongs to.</summary>
    internal EventBuild? Build { get; set; }

    private EventBuildingStagingData Data => Build!.Data;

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
        if (Holds != PropName.None) nun.cProp.ShowProp(Holds);
        bar!.Show();
        try
        {
            while (true) await MakeBatch(nun);
        }
        finally
        {
            bar.Hide();
            if (Holds != PropName.None) nun.cProp.ResetProp(Holds);
        }
    }

    private async Routine MakeBatch(ActivityNuns nun)
    {
        while (!isPaid && !(isPaid = Pay()))
        {
            bar!.EventPause(false);
            nun.PlayAnimation(IdleAnim);
            await Seconds(Tick);
        }
        bar!.EventPause(true);
        nun.PlayAnimation(WorkAnim);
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
