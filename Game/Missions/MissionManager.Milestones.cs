namespace Game;

// Every few tasks there is something extra.
public sealed partial class MissionManager
{
    private Mission[] milestones = [];
    private int done;

    /// <summary>All of this world, in the order in which they are reached.</summary>
    public IReadOnlyList<Mission> Milestones => milestones;

    /// <summary>The one the player is on his way to, or none when he has them all.</summary>
    public Mission? CurMilestone => Array.Find(milestones, milestone => !milestone.IsClaimed);

    /// <summary>Where the way to the current one began.</summary>
    public int LastMilestoneTarget { get; private set; }

    /// <summary>The tasks done in this world.</summary>
    public int GetMilestoneProgress() => done;

    public bool IsHasMilestoneCompleted() => CurMilestone is { IsReady: true };

    /// <summary>The current one, or the last when the player has them all.</summary>
    public Mission? GetShowMilestone() => CurMilestone ?? milestones.LastOrDefault();

    /// <summary>Takes what the current milestone pays, <paramref name="multiple"/> over. False when there is nothing to take.</summary>
    public bool GetMilestoneMissionReward(int id, int multiple)
    {
        if (CurMilestone is not { IsReady: true } milestone || milestone.id != id) return false;
        milestone.FinishComplete();
        ClaimedMissions.Add(world, id);
        CountMilestone();
        string channel = $"Normal_Task_Reward{(multiple > 1 ? "Double_" : "")}{id}";
        Rewards.Give(milestone.Reward.eType, milestone.Reward.GetCurrency() * multiple, channel);
        Tell(new MilestoneRewarded(milestone, multiple));
        return true;
    }

    private void CountMilestone()
    {
        done = missions.Count(mission => mission.IsClaimed);
        LastMilestoneTarget = milestones.LastOrDefault(milestone => milestone.IsClaimed)?.Target.GetValueInt() ?? 0;
        PlayerPrefsDictionary.SetInt($"{world}_milestone_save", done);
        if (CurMilestone is not { } milestone) return;
        milestone.Reach(new Currency(done));
        Keys.Milestone.Value = milestone.id;
    }
}
