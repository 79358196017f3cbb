using static Game.ResourcesType;

namespace Game;

/// <summary>Names under which the event worlds save.</summary>
public static class ActivitySave
{
    public const string
        BuildPeopleNumber = nameof(BuildPeopleNumber), BuildNewPeopleNumber = nameof(BuildNewPeopleNumber), LotteryGroup = nameof(LotteryGroup),
        MissionFirstIn = nameof(MissionFirstIn), ActMissionReward_StartTime = nameof(ActMissionReward_StartTime),
        ActMissionReward_EndTime = nameof(ActMissionReward_EndTime), ActMissionReward_IsActivityEnded = nameof(ActMissionReward_IsActivityEnded),
        SkillLevel = nameof(SkillLevel), ActLotterySave = nameof(ActLotterySave), LotteryMagnification = nameof(LotteryMagnification),
        Active_Car = nameof(Active_Car), LotteryRound = nameof(LotteryRound), LotteryAddWeight = nameof(LotteryAddWeight),
        LotteryIAPBuildNumber = nameof(LotteryIAPBuildNumber), LotteryIAPBuildRes = nameof(LotteryIAPBuildRes),
        IAPBuildEffectTime = nameof(IAPBuildEffectTime), A_Directore = nameof(A_Directore), LotteryCount = nameof(LotteryCount),
        LotteryGetNumber = nameof(LotteryGetNumber), LotteryCD = nameof(LotteryCD), LotteryFristIndex = nameof(LotteryFristIndex);

    /// <summary>What an event world gives, and takes back when it ends.</summary>
    public static readonly IReadOnlyList<string> ResourcesList =
    [
        .. new[]
        {
            Money, ActivityDirectorExp, SkillBook, ThemedGachaCoin,
            ActivityCoin1, ActivityCoin2, ActivityCoin3, ActivityCoin4, ActivityCoin5, ActivityCoin6, ActivityCoin7,
        }.Select(type => type.ToString()),
    ];
}
