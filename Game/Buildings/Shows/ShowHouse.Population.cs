namespace Game;

// Who is here already when the world opens.
public abstract partial class ShowHouse
{
    public override void InitCreateVIPFamily(int number)
    {
        for (int i = 0; i < number && HasRoomForPair; i++)
        {
            if (NextOfflineGroup() is not { } nun) return;
            nun.Stand(NextNunPlace(nun), -WaitPos.Right);
            InitSeat(nun);
        }
    }

    protected abstract bool HasRoomForPair { get; }

    /// <summary>A group has been let in before the world opened.</summary>
    protected abstract void InitSeat(Character leader);

    /// <summary>A family that has seen the church and eaten by now.</summary>
    protected static Character CreateFamily(Character leader)
    {
        foreach (var member in leader.GetClistIncludeMyself()) member.HasBeenServed();
        return leader;
    }
}
