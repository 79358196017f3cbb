using System.Globalization;

namespace Game;

/// <summary>The wheel of fortune. Chips turn it, the first turn of a day costs none, and every chip counts for the ladder below it.</summary>
public sealed partial class RouletteManager : SingleInstance<RouletteManager>
{
    private const string Channel = "NormalRoulette";

    private readonly Saved<string> prize = new("RouletteSaveReward", "");
    private readonly Saved<int> turns = new("RouletteRewardCount", 0), points = new("Normal_RouletteAccumulateNumber", 0);
    private readonly OnceADay freeTurn = new("Roulette_FreeDay");

    private RouletteJsonData Data => field ??= DataManager.ReadObject<RouletteJsonData>("GameData/roulette_data");
    public FortuneWheel Wheel => field ??= new(Data.rouletteDatas.First(wheel => wheel.Id == Data.NormalRoulette.RouletteId));
    public WheelStep[] Ladder => field ??= [.. Data.NormalRouletteAccumulates.Select(row => new WheelStep(row))];

    public int Chips => G.dc.GetItemInt(G.NORMALROULETTE);

    /// <summary>How far one has come on the ladder.</summary>
    public int Points => points.Value;

    public bool HasFreeTurn => freeTurn.IsDue;

    /// <summary>How much there is to do at the wheel.</summary>
    public int Waiting => (HasFreeTurn || Chips > 0 ? 1 : 0) + Ladder.Count(step => step.Need <= Points && !step.IsTaken);

    public override void Init()
    {
        BeginTasks();
        GivePrize(); // the game was left while the wheel was turning, and that turn counts for the tasks
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.BattlePassRewardTips, () => Waiting + WaitingTasks);
    }

    /// <summary>
    /// Turns the wheel for some chips and says where it will come to rest. What it brings is the player's when it has. Null without enough of them.
    /// </summary>
    public WheelPane? Turn(int chips)
    {
        if (Wallet.PayOrSay(new ResourcesData(ResourcesType.NormalRoulette, new Currency(chips)), Channel)) return Spin(chips);
        return null;
    }

    /// <summary>The first turn of a day.</summary>
    public WheelPane? TurnFree()
    {
        if (!HasFreeTurn) return null;
        freeTurn.Note();
        return Spin(1);
    }

    /// <summary>The wheel has come to rest, or nobody looks at it any more.</summary>
    public void GivePrize()
    {
        var words = prize.Value.Split(',');
        prize.Value = "";
        if (words is not [var number, var name, var amount] || !int.TryParse(number, CultureInfo.InvariantCulture, out int chips)
            || !Enum.TryParse<ResourcesType>(name, out var type)) return;
        Rewards.Give(new ResourcesData(type, amount), Channel, chips);
        RewardAddAccumulate(chips);
        Tell(new WheelTurned(chips));
    }

    /// <summary>Brings the player on on the ladder.</summary>
    public void RewardAddAccumulate(int number) => points.Value += number;

    public void Take(WheelStep step)
    {
        if (step.IsTaken || step.Need > Points) return;
        step.Take();
        foreach (var reward in step.Rewards) Rewards.Give(reward, Channel);
    }

    private WheelPane Spin(int chips)
    {
        GivePrize();
        var pane = Wheel.Turn(Stage.Random);
        prize.Value = $"{chips},{pane.Words}";
        Tell(new WheelStarted(pane.Id, ++turns.Value));
        return pane;
    }
}
