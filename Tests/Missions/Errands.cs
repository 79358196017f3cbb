using Engine;
using Game;

namespace Tests;

/// <summary>A house whose owner works through his tasks.</summary>
internal sealed class Errands
{
    private readonly House house;

    public Errands(int world = Worlds.First)
    {
        house = new House(world: world);
        Missions.InitMissions(world);
    }

    public static MissionManager Missions => MissionManager.Instance;
    public static int Coins => G.dc.GetItemInt(G.COIN);
    public Stage Stage => house.Stage;

    public void Restart()
    {
        house.Open(later: 60);
        Missions.InitMissions(GameManager.Instance.WorldId);
    }

    /// <summary>Does what a task asks for, without paying.</summary>
    public void Do(Mission mission)
    {
        var (thing, level) = (mission.DataId, mission.Target.GetValueInt());
        var news = Stage.News;
        switch (mission.conditionType)
        {
            case MissionConditionType.CanteenTips:
                for (int i = 0; i < level; i++) news.Tell(new TipBoxEmptied());
                break;
            case MissionConditionType.RenovateCount:
                for (int i = 0; i < level; i++) news.Tell(new ThingRepaired(Repair: 1, Multiple: 1));
                break;
            case MissionConditionType.UnlockBuild: House.Upgrades.BuildingDic[thing].FinishUnlock(); break;
            case MissionConditionType.UpgradeUnit when BuildUnitId.GetIdType(thing) == UnitOrBuildType.Unit:
                House.Raise(thing, level);
                news.Tell(new UnitRaised(thing, level));
                break;
            case MissionConditionType.UpgradeUnit:
                while (House.Upgrades.GetBuildLevel(thing) < level) House.Upgrades.BuildingDic[thing].UpgradeBuilding();
                news.Tell(new BuildingEnlarged(thing, level, new Currency()));
                break;
            default: throw new NotSupportedException($"Nobody knows how to do {mission.conditionType}.");
        }
    }
}
