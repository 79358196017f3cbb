namespace Game;

/// <summary>All milestones of a world. The next one can be taken here, or twice for an ad.</summary>
public sealed class TaskProgress : PanelBase
{
    private const string Placement = "mission_Ads_Double";

    public TaskProgress() => Children =
    [
        new Card(Texts.MilestonesTitle, Close)
        {
            Place = Centre(0, 60, 700),
            Children =
            [
                new Text(() => Missions.CurMilestone is null ? Texts.AllTasksDone() : Texts.MilestonesNote(), Styles.Plain)
                {
                    Place = Wide(margin: 20),
                    Align = Align.Centre,
                    Wraps = true,
                    ShownIf = () => Missions.CurMilestone is not null || Missions.Current.Count == 0, // some worlds go on after the last one
                },
                new RewardRoad(Icons.Mission, () => Missions.GetMilestoneProgress(),
                    [.. Missions.Milestones.Select(step => new Milestone(step.Target.GetValueInt(), step.Reward, () => step.IsClaimed, () => GetRewards(1)))],
                    Placement, DoubleReward),
            ],
        },
    ];

    private static MissionManager Missions => MissionManager.Instance;

    private static void DoubleReward()
    {
        if (Missions.IsHasMilestoneCompleted()) AdsManager.PlayAd(Placement).Then(() => GetRewards(2));
    }

    private static void GetRewards(int multiple)
    {
        if (Missions.CurMilestone is not { IsReady: true } milestone) return;
        UIManager.Reveal<MilstoneRewardPanel>(panel => (panel.Milestone, panel.Multiple) = (milestone, multiple)); // before a chest that is in it
        Missions.GetMilestoneMissionReward(milestone.id, multiple);
    }
}
