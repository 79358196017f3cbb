namespace Game;

// Who is here already when the world opens.
public sealed partial class VIPDormitory
{
    /// <summary>A nun with a pair whose carriage is moored. Nobody is taken from the desk when there is no room for a carriage.</summary>
    public Character? CreateOfflineGroup()
    {
        if (FreeMooring is not { } mooring || nuns.Places.LastOrDefault(place => place.user is not null)?.user?.Find<Character>() is not { } nun) return null;
        nuns.Dequeue(nun);
        var car = CreateCarriage(mooring.seat.Position, mooring.seat.Forward);
        car.OpenCollider(false);
        mooring.AddUser(car);
        (car.stopSeat, mooring.seatState) = (mooring, SeatState.Using);
        var leader = CreateGuests(nun.Position);
        foreach (var guest in leader.GetClistIncludeMyself()) guest.car = car;
        nun.PhysicalStrength = CharacterManager.Instance.GetInitPhysicalStrength();
        nun.CList.AddRange(leader.GetClistIncludeMyself());
        leader.FollowCharacter = nun;
        return nun;
    }
}
