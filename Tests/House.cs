using Engine;
using Game;

namespace Tests;

/// <summary>A house without walls: everything can be bought in it, and it can be closed and opened again.</summary>
internal sealed class House
{
    private readonly Saves saves;
    private readonly int world;
    private readonly Func<DateTime>? wall;

    /// <param name="wall">The clock on the wall. Without one time passes with the frames.</param>
    public House(Saves? saves = null, int world = Worlds.First, Func<DateTime>? wall = null)
    {
        (this.saves, this.world, this.wall) = (saves ?? new Saves(), world, wall);
        Open();
    }

    public Stage Stage { get; private set; } = null!;

    public static UpgradeManager Upgrades => UpgradeManager.Instance;
    public static int Money => G.dc.GetItemInt(G.MONEY);
    public static IEnumerable<Character> People(CharacterType type) => CharacterManager.Instance.characters.Where(person => person.Type == type);

    /// <summary>Starts the program anew, some seconds later.</summary>
    public void Open(double later = 0)
    {
        var now = Stage?.Clock.Utc.AddSeconds(later) ?? new DateTime(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);
        Stage = new Stage(new Clock(now) { Wall = wall }, saves) { Random = new Random(1) };
        Stage.Root.Add(new GameManager { WorldId = world });
        GameManager.Instance.GetStarRelationData();
        StarLevelManager.Instance.Init();
        Upgrades.Init();
        DirectorManager.Instance.InitValue();
        Stage.Root.Add(Upgrades.BuildingDic.Keys.Concat(Upgrades.UnitDic.Keys).Select(id => new BuildingTag(id) { At = new(id % 1000, 0, 0) }.Node));
        Upgrades.InitUnit();
        Stage.Play(seconds: 1);
    }

    /// <summary>What a red dot says when it has had its turn to ask.</summary>
    public int Waiting(RedDotTag dot)
    {
        Stage.Play(seconds: 1);
        return RedDotMgr.Instance.Waiting(dot);
    }

    public static void Give(ResourcesType type, int amount) => Wallet.Add(type, new Currency(amount), "Test");

    /// <summary>What the step from a level of a unit to the next one costs.</summary>
    public static int Price(int unit, int level) =>
        Upgrades.UnitDic[unit].upgradeChargeData.ChargeDataDic[level].UpgradeCost.GetResourcesCurrency().GetValueInt();

    /// <summary>Levels without paying.</summary>
    public static void Raise(int unit, int level) => Upgrades.UnitDic[unit].UpgradeToLevel(level);

    /// <summary>From now on a building lacks nothing but the coins to reach level 2.</summary>
    public static void MakeReady(int id)
    {
        var building = Upgrades.BuildingDic[id];
        building.buildModleData.buildUpgradeDataDic[1].UnlockStarNumber = 1;
        foreach (var unit in building.UnitList)
            if (building.GetLimitLevel(unit.UnitId) is > 0 and var level) Raise(unit.UnitId, level);
    }

    public void ReachStarLevel(int level)
    {
        while (StarLevelManager.Instance.GetStarLevel() < level) Give(ResourcesType.StarEXP, 10);
        StarLevelManager.Instance.Claim(1);
        UIManager.Close<StarRewardPlane>();
        Stage.Play(seconds: 0.5f);
    }
}
