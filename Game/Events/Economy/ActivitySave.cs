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
        .. ((ResourcesType[])[Money, ActivityDirectorExp, SkillBook, ThemedGachaCoin, .. Goods.All.Select(goods => goods.Type)]).Select(type => $"{type}"),
    ];
}
