namespace Game;

/// <summary>A part of a building that the player levels up by itself, and what is to be seen of it.</summary>
public sealed class BuildUnit(int unitId) : Component
{
    private readonly Signal<BuildUnit> action = new();

    public int unitId { get; } = unitId;

    /// <summary>The step of its looks, not its level.</summary>
    public int level { get; private set; }

    /// <summary>Its first model, hidden until it is bought.</summary>
    public Node? level0 { get; init => field = Hold(value, isShown: false); }

    /// <summary>What is to be seen in its place until then.</summary>
    public Node? levelHide { get; init => field = Hold(value, isShown: true); }

    /// <summary>Its places, in an order that the building gives a meaning.</summary>
    public Seat? Seat
    {
        get;
        init
        {
            field = value;
            Hold(value?.Node, isShown: true);
        }
    }

    /// <summary>Recipes of the models that follow one another while it evolves.</summary>
    public IReadOnlyList<Func<Node>> evolveModels { get; init; } = [];

    /// <summary>The one that is shown.</summary>
    public Node? curEvolveModel { get; private set; }

    /// <summary>Where those models stand; by itself on this node.</summary>
    public Node EvolveParent { get => field ?? Node; init; }

    /// <summary>Whether it can evolve to <paramref name="value"/>, counted from 1.</summary>
    public bool IsUnitCanEvolve(int value) => value >= 1 && value <= evolveModels.Count;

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

    private Node? Hold(Node? part, bool isShown)
    {
        if (part is null) return null;
        part.Active = isShown;
        if (part.Parent is null) Node.Add(part);
        return part;
    }
}
