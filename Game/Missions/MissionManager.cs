namespace Game;

/// <summary>
/// The tasks of a world. The player works on a few at a time; taking the reward of one brings the next. What he does is heard as news, so nobody
/// has to know that there are tasks.
/// </summary>
public sealed partial class MissionManager : SingleInstance<MissionManager>
{
    /// <summary>No particular building, unit or other thing.</summary>
    public const int Anything = -999;

    private readonly List<Mission> current = [];
    private MissionData table = new();
    private Mission[] missions = [];
    private int world;

    /// <summary>What the player works on. A new task comes last.</summary>
    public IReadOnlyList<Mission> Current => current;

    private static int Size => GameManager.Kind.TasksAtOnce;

    public void InitMissions(int worldId)
    {
        world = worldId;
        if (!NoviceGuidance.Instance.isFinishGuide && NoviceGuidance.StartsAnew(world)) ClaimedMissions.Clear(world);
        table = ReadTable();
        (missions, milestones) = (table.GetMissions(world), table.GetMilestones(world));
        var claimed = ClaimedMissions.Of(world).ToHashSet();
        foreach (var mission in missions.Concat(milestones).Where(mission => claimed.Contains(mission.id))) mission.FinishComplete();
        current.Clear();
        RestoreCurrent();
        Refill();
        CountMilestone();
        HearTheHouse();
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.EventMissionReward, GetUnclaimedMissionCount);
    }

    public Mission? GetMission(int id) => Array.Find(missions, mission => mission.id == id) ?? Array.Find(milestones, milestone => milestone.id == id);

    /// <summary>How many rewards wait to be taken.</summary>
    public int GetUnclaimedMissionCount() => current.Count(mission => mission.IsReady);

    /// <summary>How many tasks of a world are finished and paid.</summary>
    public int GetMissionFinishNumber(int world)
    {
        var claimed = ClaimedMissions.Of(world).ToHashSet();
        return table.GetMissions(world).Count(mission => claimed.Contains(mission.id));
    }

    public bool HasTasksLeft(int world) => GetMissionFinishNumber(world) < table.GetMissions(world).Length;

    /// <summary>Whether the reward of a task has been taken.</summary>
    public bool IsRewardMission(int missionId) => GetMission(missionId) is { IsClaimed: true };

    // An event has tasks of its own. Some players have other milestones, and some other tasks in the bright world.
    private MissionData ReadTable()
    {
        string ofEvent = $"ActivityData/{world}/mission_data";
        if (DataManager.Has(ofEvent)) return DataManager.ReadObject<MissionData>(ofEvent);
        var usual = DataManager.ReadObject<MissionData>("GameData/mission_data");
        if (AbData.GetABValue(AbData.gold_to_belif) == 1) usual.achieveMissionGroup = Variant("GtoB").achieveMissionGroup;
        if (AbData.GetABValue(AbData.order) == 1 && world == Worlds.First)
            usual.missionsGroup = [.. Variant("order").missionsGroup, .. usual.missionsGroup]; // the other worlds keep theirs
        return usual;

        static MissionData Variant(string name) => DataManager.ReadObject<MissionData>($"{AbData.Variant}mission_data_{name}");
    }

    private void Refill()
    {
        while (current.Count < Size && Array.Find(missions, IsNext) is { } mission) Accept(mission);
        SaveProgress();
    }

    private void Accept(Mission mission)
    {
        mission.Accept();
        if (mission.conditionType == MissionConditionType.GetActivityCurrency) mission.BaseIncome = RememberIncome(mission);
        current.Add(mission);
        Recompute(mission);
    }

    /// <summary>What comes before it is done, and what it is about exists. Tasks about buildings that are still missing wait until there are some.</summary>
    private bool IsNext(Mission mission) => mission.missionState == MissionState.NotUnLock && IsPossible(mission)
        && (mission.PreconditionId <= 0 || GetMission(mission.PreconditionId) is not { IsClaimed: false });

    private static bool IsPossible(Mission mission) => mission.DataId == Anything || GameManager.Economy.Has(mission.DataId);
}
