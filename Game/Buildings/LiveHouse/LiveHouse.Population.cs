namespace Game;

// Who is here already when the world opens.
public sealed partial class LiveHouse
{
    private const int Pair = 2;

    /// <summary>Two couples or a family of three on each sofa.</summary>
    public override void InitCreateFamily(int number)
    {
        foreach (var seat in CivilianSeat.Take(number))
            foreach (int members in Stage.Random.Next(2) == 0 ? (int[])[2, 2] : [3])
                if (seat.Free >= members) seat.InitSeat(CreateFamily(members));
    }

    public override void InitCreateVIPFamily(int number)
    {
        if (BuildManager.Instance.GetBuild(BuildUnitId.VIPDormitory) is not IGuestHouse house) return;
        for (int i = 0; i < number && VIPSeat.Free >= Pair; i++)
        {
            if (house.CreateOfflineGroup() is not { } nun) return;
            VIPSeat.InitSeat(nun);
            nun.Stand(NextNunPlace(), -WaitPos.Right);
        }
    }

    private static Character CreateFamily(int members)
    {
        var leader = CharacterManager.Instance.CreateCivilian(default, members - 1);
        foreach (var member in leader.GetClistIncludeMyself())
        {
            (member.IsDress, member.IsOnPrayer) = (true, false);
            member.characterTrigger.InitDressReset(NeedCross: false);
        }
        return leader;
    }
}
