namespace Game;

/// <summary>
/// A worker of a building that produces something, or a courier: where he is at home, what he carries,
/// and what he does once when the building he has come to serves him.
/// </summary>
public sealed class FarmerState
{
    private const float Boredom = 0.03f;

    /// <summary>Idle while he may be sent somewhere.</summary>
    public SeatState state { get; set; }

    public required Character character { get; init; }

    /// <summary>Where he stands, and the way he looks, while there is nothing to do.</summary>
    public required Node CreatePoint { get; init; }

    /// <summary>How much he can carry.</summary>
    public int MaxCapacity { get; set; }

    /// <summary>How much he carries.</summary>
    public int NowCapacity { get; set; }

    /// <summary>What he goes on to do once the farm has given him wheat.</summary>
    public Action? SaveAction { get; set; }

    /// <summary>What he goes on to do once the brewing house has given him a cask.</summary>
    public Action<FarmerState>? SaveActionF { get; set; }

    /// <summary>A new worker, who stands at <paramref name="home"/> while there is nothing to do.</summary>
    public static FarmerState Hire(CharacterType type, Node home, int capacity = 0)
    {
        var worker = CharacterManager.Instance.CreateCharacter(home.Position, type);
        worker.Node.Face(home.Forward);
        return new() { character = worker, CreatePoint = home, state = SeatState.Idle, MaxCapacity = capacity };
    }

    /// <summary>Takes a sack of wheat into his arms, or a cask of beer.</summary>
    public Model Lift(Load load)
    {
        var thing = new Model(load == Load.Beer ? Furniture.SmallCask : Furniture.SmallSack);
        character.Carry(load, thing);
        return thing;
    }

    public bool IsMax() => NowCapacity >= MaxCapacity;

    /// <summary>Does what is noted, once. What it asks for meanwhile is forgotten too.</summary>
    public void InvokeSaveAction()
    {
        SaveAction?.Invoke();
        SaveAction = null;
    }

    /// <inheritdoc cref="InvokeSaveAction"/>
    public void InvokeSaveActionF()
    {
        SaveActionF?.Invoke(this);
        SaveActionF = null;
    }

    /// <summary>A second has passed. A worker without work yawns now and then: so one sees that it is not hands that are missing.</summary>
    public void PassTime()
    {
        if (state == SeatState.Idle && !character.IsWalking && Stage.Current.Random.NextSingle() < Boredom) character.ShowEmoji(EmojiGroupType.Sleepy);
    }

    /// <summary>There is nothing more to do: he goes home and turns to where he looks from there, unless he is sent elsewhere on the way.</summary>
    public void GoHome()
    {
        state = SeatState.Idle;
        character.NavMove(CreatePoint.Position).Then(() => character.Node.Face(CreatePoint.Forward));
    }
}
