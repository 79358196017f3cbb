using Engine;
using Game;

namespace Tests;

/// <summary>The fair without its places: everything can be bought there, and it can be left and entered again.</summary>
internal sealed class Fair
{
    private readonly Saves saves = new();

    public Fair() => Enter();

    public Stage Stage { get; private set; } = null!;

    /// <param name="levels">How far the player has come with some of its buildings and units.</param>
    public void Enter(params (int Id, int Level)[] levels)
    {
        Stage = new Stage(saves: saves) { Random = new Random(1) };
        Stage.Root.Add(new GameManager { WorldId = Tables.Events.Harvest.World });
        foreach (var (id, level) in levels) SavedLevels.Set(id, level);
        EventSkillMgr.Instance.Init();
        EventUpgradeMgr.Instance.Init();
        EventDirectorMgr.Instance.Init();
        EventWarehouseMgr.Instance.Init();
        Stage.Root.Add(EventUpgradeMgr.Instance.BuildingDic.Keys.Concat(EventWarehouseMgr.Instance.warehouses.Select(barn => barn.Id))
            .Select(id => new BuildingTag(id).Node));
    }

    /// <summary>The finger goes down on the first thing of a panel that is for sale, and comes up later.</summary>
    public void Hold<T>(float seconds) where T : PanelBase
    {
        Stage.Screen.Arrange();
        var button = UIManager.Get<T>().Node.FindAll<PriceButton>().First(button => button.IsSeen);
        Stage.Input.Move(button.ScreenPoint);
        Stage.Screen.Press(button.ScreenPoint);
        Stage.Play(seconds);
        Stage.Screen.Release(button.ScreenPoint);
        Stage.Play(seconds: 0.05f);
    }
}
