namespace Game;

/// <summary>
/// A part of a building that the player levels up by itself. It says where what is bought works and what is to be seen of it; the building does the rest:
/// it opens places, covers the others, shows furniture and looks, celebrates what is new and points at what comes next.
/// </summary>
public sealed class BuildUnit(int unitId) : Component
{
    private readonly Signal<BuildUnit> action = new();
    private int guests;

    public int unitId { get; } = unitId;

    /// <summary>The step of its looks, not its level.</summary>
    public int level { get; private set; }

    /// <summary>The first model of the unit, hidden until it is bought.</summary>
    public Node? level0 { get; init => field = Hold(value, isShown: false); }

    /// <summary>What is to be seen in its place until then.</summary>
    public Node? levelHide { get; init => field = Hold(value, isShown: true); }

    /// <summary>
    /// Where what it counts works, in the order in which it is bought. Furniture that comes with them may stand in the looks of any unit or in those of the
    /// building, as a <see cref="Seat"/> that <see cref="Seat.Furnishes"/> this one.
    /// </summary>
    public Seat? Places { get; init => field = Hold(value); }

    /// <summary>What stands on the places that have not been bought yet.</summary>
    public Seat? Covered { get; init => field = Hold(value); }

    /// <summary>What happens when one of the places comes into service.</summary>
    public Action<Node>? Opened { get; init; }

    /// <summary>How many places are in service.</summary>
    public int InService { get; private set; }

    /// <summary>The unit at whose places this one works as well. What stands there comes with whichever is bought first.</summary>
    public BuildUnit? Host { get; init; }

    /// <summary>How many of its places somebody works at, a guest of another unit included.</summary>
    public int InUse => Math.Max(InService, guests);

    /// <summary>How the camera shows it; by itself like the whole building.</summary>
    public LevelCamera? Camera
    {
        get;
        init
        {
            field = value;
            if (value is not null) Node.Add(new BuildingTag(this.unitId) { cameraList = [value] });
        }
    }

    /// <summary>Recipes of the models that follow one another while it evolves.</summary>
    public IReadOnlyList<Func<Node>> evolveModels { get; init; } = [];

    /// <summary>The model of the unit that is shown now.</summary>
    public Node? curEvolveModel { get; private set; }

    /// <summary>Where those models stand; by itself on this node.</summary>
    public Node EvolveParent { get => field ?? Node; init; }

    /// <summary>Where the next thing one buys will be, if one can see it at all.</summary>
    internal Node? Next => Places is { } places ? places.gameObjects.ElementAtOrDefault(InService) : HasLooks && !IsBought ? Node : null;

    internal bool HasLooks => level0 is not null || evolveModels.Count > 0;
    private bool IsBought => GameManager.Economy.GetLevel(this.unitId) > 0;

    /// <summary>Calls <paramref name="callback"/> now and after every change of its model.</summary>
    public void AddAction(Action callback)
    {
        Listen(action, _ => callback());
        callback();
    }

    /// <summary>Shows what belongs to a level. True when its first model has come into sight.</summary>
    internal bool UnitUpGrade(int unitLevel)
    {
        levelHide?.Active = unitLevel <= 0;
        if (unitLevel <= 0) curEvolveModel?.Active = false;
        if (unitLevel <= 0 || level0 is null or { Active: true }) return false;
        level0.Active = true;
        return true;
    }

    /// <summary>Opens places until so many are in service.</summary>
    internal void Open(int count)
    {
        foreach (var place in Places?.gameObjects.Take(count).Skip(InService) ?? [])
        {
            InService++;
            Opened?.Invoke(place);
        }
        Cover();
        Host?.Share(InService);
    }

    /// <summary>
    /// How many of the things that go with its places belong to those in use, and to some <paramref name="more"/>. One thing can serve several.
    /// </summary>
    internal int ShareOf(Seat things, int more = 0) =>
        Places is not { gameObjects.Count: > 0 and var all } ? 0 : ((InUse + more) * things.gameObjects.Count + all - 1) / all;

    /// <summary>Changes to the model of <paramref name="value"/>, or to the last there is.</summary>
    internal Node? UnitEvolve(int value)
    {
        level = value;
        if (evolveModels.Count == 0 || value < 1) return null;
        curEvolveModel?.Destroy();
        curEvolveModel = evolveModels[Math.Min(value, evolveModels.Count) - 1]();
        EvolveParent.Add(curEvolveModel);
        action.Send(this);
        return curEvolveModel;
    }

    private void Share(int places)
    {
        guests = places;
        Cover();
    }

    private void Cover() => Covered?.ShowRest(ShareOf(Covered));

    private Node? Hold(Node? part, bool isShown)
    {
        if (part is null) return null;
        part.Active = isShown;
        if (part.Parent is null) Node.Add(part);
        return part;
    }

    private Seat? Hold(Seat? things)
    {
        Hold(things?.Node, isShown: true);
        return things;
    }
}
