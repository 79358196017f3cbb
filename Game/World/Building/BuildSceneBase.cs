namespace Game;

/// <summary>
/// A building of a world. It makes itself and its units known when it comes, shows what its level looks like, and takes visitors in and sends them on.
/// A building that overrides <see cref="Unlock()"/>, <see cref="BuildUpGrade"/> or <see cref="UnitEvolve"/> calls the base.
/// </summary>
public abstract partial class BuildSceneBase(int unitId) : Component
{
    private const float MarkHeight = 3;

    private readonly Signal<BuildSceneBase> action = new();

    public int unitId { get; } = unitId;

    /// <summary>The building level that was applied last.</summary>
    public int level { get; private set; }

    /// <summary>The building is open.</summary>
    public bool unlock { get; private set; }

    /// <summary>The building's units, in the order in which they stand below it.</summary>
    public IReadOnlyList<BuildUnit> units { get; private set; } = [];

    /// <summary>Recipes of its looks, one for each level from 1 on.</summary>
    public IReadOnlyList<Func<Node>> models { get; protected init; } = [];

    /// <summary>The model of the building that is shown now.</summary>
    public Node? curLevelModel { get; private set; }

    /// <summary>What stands on the site while the building is locked.</summary>
    public BuildUnlockTips? buildUnlockTips
    {
        get;
        protected set
        {
            field = value;
            if (value is { Node.Parent: null }) Node.Add(value);
        }
    }

    /// <summary>What is to be seen there until it opens. It hides the contents.</summary>
    public Component? Ground
    {
        get;
        set
        {
            field = value;
            if (value is not null) Node.Add(value);
        }
    }

    /// <summary>The mark over it when a task is about it.</summary>
    public BuildingLevelTag levelTag => field ??= Node.Add(new BuildingLevelTag(unitId) { At = MarkHeight * Vector3.UnitY });

    /// <summary>Where the visitors of a tour arrive.</summary>
    public Entrance? Entrance
    {
        get;
        protected init
        {
            field = value;
            if (value is not null) Node.Add(value);
        }
    }

    /// <summary>There is no house round it.</summary>
    public virtual bool IsOpenAir => false;

    /// <summary>What its code relies on in its layout; <see cref="SceneCheck"/> names what is missing.</summary>
    public virtual IReadOnlyList<LayoutNeed> Needs => [];

    public BuildUnit? GetUnit(int id) => units.FirstOrDefault(unit => unit.unitId == id);
    public bool IsUnlock() => unlock;
    public void LockStatus() => unlock = false;

    /// <summary>Calls <paramref name="callback"/> now and after every change of the building's level.</summary>
    public void AddAction(Action callback)
    {
        Listen(action, _ => callback());
        callback();
    }

    // Nobody can forget to make a building known: what else there is to do in the beginning belongs in OnStart.
    protected sealed override void OnCreate()
    {
        units = [.. Node.FindAll<BuildUnit>()];
        BuildManager.Instance.AddBuild(this);
        foreach (var unit in units) BuildManager.Instance.AddUnit(this, unit);
        if (Ground is not null) ShowContents(false);
        Hear<UnitEvolved>(news => Admire(news.Unit));
    }
}
