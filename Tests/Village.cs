using System.Numerics;
using Engine;
using Game;

namespace Tests;

/// <summary>A few buildings on a lawn, with the levels a new player has, or those that are given.</summary>
internal sealed class Village
{
    public Village(IEnumerable<BuildSceneBase> buildings, params (int Unit, int Level)[] levels) : this(new Saves(), buildings, levels) { }

    public Village(Saves saves, IEnumerable<BuildSceneBase> buildings, params (int Unit, int Level)[] levels)
    {
        Stage = new Stage(saves: saves) { Random = new Random(1) };
        Stage.Root.Add(
        [
            .. buildings.Select(building => building.Node),
            Garden.Lawn(),
            new NunsPathManager { CivilianOutPath = new LinePath(new(30, 0, -12), new(40, 0, -12)) },
        ]);
        BuildManager.Instance.InitCompleted(); // so that nobody is here yet
        foreach (var (unit, level) in levels) SavedLevels.Set(unit, level);
        GameManager.Instance.GetStarRelationData();
        UpgradeManager.Instance.Init();
        UpgradeManager.Instance.InitUnit();
        Stage.Play(seconds: 1);
    }

    public Stage Stage { get; }

    /// <summary>What one visitor pays for a service.</summary>
    public static int Price(int unit) => UpgradeManager.Instance.GetBuildIncome(unit, CharacterType.Civilian).GetValueInt();

    public static int Money => G.dc.GetItemInt(G.MONEY);

    /// <summary>A nun, or another leader, with a family behind her.</summary>
    public static Character Group(int members, CharacterType leader = CharacterType.Nun)
    {
        var nun = CharacterManager.Instance.CreateCharacter(new(-12, 0, -9), leader);
        var type = leader == CharacterType.VIPNun ? CharacterType.VIP : CharacterType.Civilian;
        var family = CharacterManager.Instance.CreateCharacter(new(-13, 0, -9), type);
        CharacterManager.Instance.CreateFamily(family, new Vector3(-14, 0, -9), members - 1);
        family.FollowCharacter = nun;
        nun.CList.AddRange(family.GetClistIncludeMyself());
        return nun;
    }

    /// <summary>From now on whoever has finished somewhere loses something there.</summary>
    public DropCtrl LoseThings()
    {
        var drops = new DropCtrl();
        Stage.Root.Add(new GameSceneManager { dropCtrl = drops });
        foreach (var row in G.dc.gsd.starLevelRelationConfigs) row.ItemDropRatio = 1;
        CollectionManager.Instance.Init();
        drops.InitItemDrop();
        drops.Unlock();
        return drops;
    }
}
