namespace Game;

/// <summary>A place in the park where somebody plays for a while. Where it moves, he moves with it.</summary>
public sealed class ParkSeat(string motion) : Component
{
    private readonly HashSet<Character> visitors = [];
    private Tween? leap;

    /// <summary>Where one gets on and off.</summary>
    public required Func<Vector3> Floor { get; init; }

    /// <summary>The place of the other one, where two play together. The second place has none itself.</summary>
    public ParkSeat? TogetherSeat { get; init; }

    /// <summary>The two take turns here, and the other place is where one waits.</summary>
    public bool HasTurns { get; init; }

    /// <summary>Visitors here can be called away to play with somebody.</summary>
    public bool IsNormal { get; init; }

    /// <summary>The higher it is, the sooner visitors want to come here.</summary>
    public int Appeal { get; init; } = 1;

    /// <summary>How long one plays here.</summary>
    public float PlaySeconds { get; init; } = 5;

    /// <summary>What one gets into the hand here.</summary>
    public PropName Holds { get; init; } = PropName.None;

    /// <summary>Who plays here or is on his way.</summary>
    public Character? character { get => field.Exists() ? field : null; private set; }

    public bool IsFree => character is null;

    /// <summary>Whether the player of this toy has come.</summary>
    public bool IsUsed => character?.Node.Parent == Node;

    /// <summary>Whether somebody is on his way to this toy.</summary>
    public bool IsExpecting => !IsFree && !IsUsed && leap is not { IsOver: false };

    /// <summary>Whether the player of this toy has got on.</summary>
    public bool IsPlaying => IsUsed && leap is { IsOver: true };

    /// <summary>Whether a visitor has played here in this round.</summary>
    public bool HaveCivilians(Character visitor) => visitors.Contains(visitor);

    public void ClearCivilianList() => visitors.Clear();

    public void Book(Character visitor)
    {
        character = visitor;
        visitors.Add(visitor);
    }

    /// <summary>The visitor it is booked for comes to it.</summary>
    public async Routine Come()
    {
        character!.Clean();
        await character.NavMove(Floor());
    }

    public async Routine GetOn()
    {
        var (visitor, from) = (character!, character!.Position);
        visitor.Clean();
        visitor.OpenCollider(false);
        Node.Add(visitor);
        (visitor.Position, visitor.Yaw) = (from, 0);
        await (leap = visitor.Leap(Vector3.Zero));
        visitor.PlayAnimation(motion);
        if (Holds != PropName.None) visitor.cProp.ShowProp(Holds);
        visitor.SetAnimationInt("LiveHouse", Stage.Random.Next(1, 4));
    }

    /// <summary>Lets the visitor get off, or stay away.</summary>
    public async Routine GetOff()
    {
        if (character is not { } visitor) return;
        if (!IsUsed)
        {
            character = null;
            if (leap is { IsOver: false }) await leap; // he is getting off already
            else visitor.Clean();
            return;
        }
        leap?.Stop();
        visitor.cProp.ResetProp(Holds);
        var (at, floor) = (visitor.Position, Floor());
        CharacterManager.Instance.Node.Add(visitor);
        visitor.Stand(at, floor - at);
        visitor.SetAnimationInt("LiveHouse", 0);
        visitor.OpenCollider(true);
        await (leap = visitor.Leap(floor));
        character = null;
    }
}
