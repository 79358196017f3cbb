namespace Game;

// Who is here already when the world opens.
public sealed partial class Park
{
    private const int Pair = 2;
    private const float Apart = 0.7f;

    /// <summary>
    /// Lets families play when the world opens. Those for whom there is no room play in the next round; where not even the line has room, nobody has come.
    /// </summary>
    public override void InitCreateFamily(int number)
    {
        for (int i = 0; i < number; i++)
        {
            var leader = CreateFamily(CharacterManager.Instance.CreateCivilian(default));
            if (CanGoOn(leader)) InitSeat(leader);
            else if (CivilianQueues.GetSeatIdleNumber() > leader.CList.Count)
                foreach (var member in leader.GetClistIncludeMyself()) CivilianQueues.PutAtEnd(member);
            else leader.DisPlayCharacter();
        }
    }

    protected override bool HasRoomForPair => MaxVIPNumber - NowVIPNumber >= Pair;

    /// <summary>Gives a place to a group that has just come in.</summary>
    protected override void InitSeat(Character leader)
    {
        bool isNoble = leader.Type == CharacterType.VIPNun;
        foreach (var (i, member) in (isNoble ? leader.CList : leader.GetClistIncludeMyself()).Index())
            member.Stand(wayIn.Position + Apart * i * Vector3.UnitZ, Vector3.UnitZ);
        LetIn(leader);
    }
}
