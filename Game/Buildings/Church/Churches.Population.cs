namespace Game;

// Who is here already when the world opens.
public sealed partial class Churches
{
    public override void InitCreateFamily(int number)
    {
        if (number <= 0) return;
        (BuildManager.Instance.GetBuild(BuildUnitId.Reception) as INunHome)?.CutNunNumber(number);
        for (int i = 0; i < number; i++) PutInside(CreateNunWithFamily(), civilianQueue);
    }

    public override void InitCreateVIPFamily(int number)
    {
        for (int i = 0; i < number; i++)
            if (NextOfflineGroup() is { } nun) PutInside(nun, nobleQueue);
    }

    private static Character CreateNunWithFamily()
    {
        var people = CharacterManager.Instance;
        var nun = people.CreateNun(CharacterType.Nun); // first, since a family wears colours of its own only behind a nun who is known
        var family = people.CreateCivilian(default);
        nun.CList.AddRange(family.GetClistIncludeMyself());
        family.FollowCharacter = nun;
        return nun;
    }

    /// <summary>On a pew, or in line for one.</summary>
    private void PutInside(Character nun, CQueue queue)
    {
        nun.PhysicalStrength = CharacterManager.Instance.GetInitPhysicalStrength();
        foreach (var member in nun.CList)
        {
            member.isLead = member.IsDress = true;
            member.characterTrigger.InitDressReset(hasCross: false);
        }
        if (GetOneSeat() is { } pew) pew.InitCharacterSeat(nun);
        else
            foreach (var member in nun.GetClistIncludeMyself()) queue.PutAtEnd(member);
    }
}
