namespace Tables.Missions;

/// <summary>Some players get more coins and fewer diamonds for their milestones.</summary>
public sealed class CoinMilestones : Tasks
{
    public override string Name => "GameData/BTest/mission_data_GtoB";

    protected override int Diamonds => 15;
    protected override int Coins => 65;

    protected override object Make() => new MissionData { achieveMissionGroup = MakeMilestones() };
}

/// <summary>Some players get more diamonds for their tips in the first world.</summary>
public sealed class TipTasks : Tasks
{
    public override string Name => "GameData/BTest/mission_data_order";

    protected override object Make()
    {
        var group = MakeTasks().Single(group => group.id == Worlds.First);
        foreach (var task in group.missions.Where(task => task.conditionType == MissionConditionType.CanteenTips))
            task.Reward = new(task.Reward.eType, task.Reward.value + 1);
        return new MissionData { missionsGroup = [group] };
    }
}

/// <summary>Some players get more coins and fewer diamonds from the mayor.</summary>
public sealed class CoinMayors : MayorsTable
{
    public override string Name => "GameData/BTest/municipal_data_GtoB";

    protected override ResData[] Rewards => [new(ResourcesType.Coin, 25), new(ResourcesType.Diamond, 8), new(ResourcesType.Income, 3)];

    protected override object Make() => new MunicipalConfig { municipalMissionGroup = MakeSteps() };
}
