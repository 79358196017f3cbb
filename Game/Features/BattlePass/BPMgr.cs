namespace Game;

/// <summary>
/// The pass of the season. Tasks fill it, and every level has a gift in each of its tracks. It begins when the player has come far enough, lasts some weeks
/// and never comes back; what has been reached can still be taken afterwards.
/// </summary>
public sealed class BPMgr : SingleInstance<BPMgr>
{
    private const string Start = "bp_start_time_stamp";
    private const int Season = 1;
    private const long Week = 7 * 24 * 60 * 60;

    private readonly Saved<int> tag = new("bp_battle_pass_tag", 0), level = new("bp_unlock_level", -1), current = new("bp_current_ex", 0),
        all = new("bp_current_all_ex", 0);

    private bool isHearing;

    private BPDataModule Data => field ??= DataManager.ReadObject<BPData>("GameData/battle_pass_data").dataModules.First(module => module.id == Season);
    public PassLevel[] Levels => field ??= [.. Data.bPLevels.Select(row => new PassLevel(row))];

    /// <summary>Whether the pass has begun and is not over. A clock that was wrong for a while ends nothing.</summary>
    public bool IsOpenPass => tag.Value != 0 && Age < Data.hours * 3600;

    /// <summary>The level that has been reached, and how much of the way to the next one is done.</summary>
    public int UnlockLevel => Math.Max(level.Value, Levels[0].Number);

    /// <inheritdoc cref="UnlockLevel"/>
    public int CurEx => current.Value;

    public bool IsMaxLevel => UnlockLevel >= Levels[^1].Number;
    public PassLevel Now => Levels[UnlockLevel - Levels[0].Number];

    public float SecondsLeft => IsOpenPass ? Data.hours * 3600 - Age : 0;

    /// <summary>How many weeks of it are over.</summary>
    public int WeeksOver => (int)(Age / Week);

    public float SecondsToNextWeek => MathF.Min(Week - Age % Week, SecondsLeft);

    /// <summary>How many gifts can be taken.</summary>
    public int Waiting => Levels.TakeWhile(row => row.Number <= UnlockLevel).Sum(row => row.Gifts.Count(gift => StateOf(gift) == RewardState.Ready));

    private static long Age => Moment.Since(Start, BrixTime.UtcNow);

    /// <summary>The way to it has appeared. The first time, the pass begins.</summary>
    public void OpenBattlePass()
    {
        if (tag.Value == 0)
        {
            tag.Value = Season;
            Moment.Save(Start, BrixTime.UtcNow);
        }
        Settle(all.Value); // the table may ask for more or less than it did
        if (isHearing) return;
        isHearing = true;
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.BattlePassRewardTips, () => Waiting);
    }

    public void AddPassEx(int ex)
    {
        if (ex < 0) Stage.Log.Error($"The pass cannot lose experience, and somebody wanted to take {-ex}.");
        else if (IsOpenPass) Settle(all.Value + ex);
    }

    /// <summary>What the next level costs at once. What has been done of it is not paid again.</summary>
    public int GetSkipCost() => Now.SkipPrice - (int)((float)Now.SkipPrice * CurEx / Now.Need);

    public void UseDiamondNext()
    {
        if (!IsOpenPass || IsMaxLevel) return;
        if (Wallet.PayOrSay(new ResourcesData(ResourcesType.Diamond, new Currency(GetSkipCost())), "BattlePassSkipLevel")) AddPassEx(Now.Need - CurEx);
    }

    public static ProductOnce? ProductOf(PassTrack track) => track switch
    {
        PassTrack.Premium => ShopManager.Instance.battlePassPremium,
        PassTrack.Deluxe => ShopManager.Instance.battlePassDeluxe,
        _ => null,
    };

    /// <summary>Everything in a track, or what is in it up to a level. When the pass is over, no more than has been reached.</summary>
    public IEnumerable<ResData> GiftsOf(PassTrack track, int upTo = int.MaxValue) =>
        Levels.Where(level => level.Number <= (IsOpenPass ? upTo : UnlockLevel)).Select(level => level.Gifts[(int)track].Reward);

    public RewardState StateOf(PassGift gift) =>
        gift.IsTaken ? RewardState.Taken
        : ProductOf(gift.Track) is { isBuyComlete: false } ? RewardState.Locked
        : gift.Level <= UnlockLevel ? RewardState.Ready : RewardState.Ahead;

    public void Take(PassGift gift)
    {
        if (StateOf(gift) != RewardState.Ready) return;
        gift.Take();
        Rewards.Give(gift.Reward, gift.Track switch
        {
            PassTrack.Premium => "BattlePassPreReward",
            PassTrack.Deluxe => "BattlePassDelReward",
            _ => "BattlePassReward",
        });
        Tell(new PassGiftTaken(gift));
    }

    // What is too much for the last level is not kept, and its bar stays full.
    private void Settle(int total)
    {
        int index = 0, rest = total;
        for (; index < Levels.Length - 1 && rest >= Levels[index].Need; index++) rest -= Levels[index].Need;
        bool isLast = index == Levels.Length - 1;
        (all.Value, level.Value, current.Value) = (isLast ? total - rest : total, Levels[index].Number, isLast ? Levels[index].Need : rest);
    }
}
