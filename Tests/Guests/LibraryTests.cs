using Game;

namespace Tests;

public sealed class LibraryTests
{
    private const float Outside = -4.5f;

    private readonly Library library = new();
    private readonly Village village;

    public LibraryTests() => village = new Village([library], (BuildUnitId.Library, 1), (BuildUnitId.LibraryRoom1, 1));

    private static float Room => UpgradeManager.Instance.GetBuildIncome(BuildUnitId.LibraryRoom1, CharacterType.VIP).GetValueFloat();
    private static float Money => G.dc.GetItems(G.MONEY).GetValueFloat();

    [Fact]
    public void A_pair_reads_behind_a_closed_cover_pays_once_and_goes_on_with_its_nun()
    {
        var nun = Arrive();
        var room = library.Node.Find<VIPRoomSeat>()!;
        village.Stage.Await(() => room.seatState == SeatState.Using);
        village.Stage.Play(seconds: 8);
        float closed = room.Door!.Yaw;
        village.Stage.Await(() => nun.CList.TrueForAll(guest => guest.GetNowAnimationName() == "Read"), longest: library.StayTime);
        Assert.Equal(0, Money);
        village.Stage.Await(() => Money > 0);
        village.Stage.Await(() => room.seatState == SeatState.Idle);
        Assert.NotEqual(closed, room.Door.Yaw);
        village.Stage.Await(() => nun.GetClistIncludeMyself().TrueForAll(member => member.Position.Z < Outside), longest: 20);
        Assert.Equal((Room, 2), (Money, nun.CList.Count));
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void Readers_may_lose_something_in_the_library()
    {
        var drops = village.LoseThings();
        Arrive();
        village.Stage.Await(() => drops.Relic is not null);
    }

    [Fact]
    public void Guests_who_find_no_free_room_leave_after_a_while_without_paying()
    {
        Character[] nuns = [.. Enumerable.Range(0, 4).Select(_ => Arrive())];
        village.Stage.Play(seconds: 60);
        Assert.Equal(library.Node.FindAll<VIPRoomSeat>().Count(room => room.seatState == SeatState.Using), nuns.Count(nun => nun.Position.Z > Outside));
        Assert.Equal(0, Money);
        Assert.Empty(village.Stage.Faults);
    }

    private Character Arrive()
    {
        var nun = Village.Group(2, CharacterType.VIPNun);
        foreach (var member in nun.GetClistIncludeMyself()) member.Position = library.Entrance!.For(nun);
        library.InBuilding(nun);
        return nun;
    }
}
