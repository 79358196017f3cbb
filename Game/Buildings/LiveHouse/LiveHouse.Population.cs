namespace Game;

// Who is here already when the world opens.
public sealed partial class LiveHouse
{
    private const int Pair = 2;

    /// <summary>Two couples or a family of three on each sofa.</summary>
    public override void InitCreateFamily(int number)
    {
        foreach (var seat in civilianSeats.Take(number))
            foreach (int members in Stage.Random.Next(2) == 0 ? (int[])[2, 2] : [3])
                seat.InitSeat(CreateFamily(CharacterManager.Instance.CreateCivilian(default, members - 1)));
    }

    protected override bool HasRoomForPair => nobleSeats.Free >= Pair;

    protected override void InitSeat(Character leader) => nobleSeats.InitSeat(leader);
}
