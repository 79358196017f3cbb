namespace Game;

// Who is here already when the world opens.
public sealed partial class Churches
{
    public override void InitCreateFamily(int number)
    {
        if (number <= 0) return;
        (BuildManager.Instance.GetBuild(BuildUnitId.Reception) as INunHome)?.CutNunNumber(number);
        for (int i = 0; i < number; i++)
        {
            var nun = CreateNunWithFamily();
            if (GetOneSeat() is { } pew) pew.InitCharacterSeat(nun);
            else
                foreach (var member in nun.GetClistIncludeMyself()) PutInQueue(member);
        }
    }

    private static Character CreateNunWithFamily()
    {
        var people = CharacterManager.Instance;
        var nun = people.CreateNuns(CharacterType.Nun); // first, since a family wears colours of its own only behind a nun who is known
        var family = people.CreateCivilian(default);
        nun.PhysicalStrength = people.GetInitPhysicalStrength();
        nun.CList.AddRange(family.GetClistIncludeMyself());
        family.FollowCharacter = nun;
        foreach (var member in nun.CList)
        {
            member.isLead = member.IsDress = true;
            member.characterTrigger.InitDressReset(NeedCross: false);
        }
        return nun;
    }

    private void PutInQueue(Character member)
    {
        var place = CivilianQueues.EnqueueCanteenInit(member, path => member.LineMove(path), CivilianQueues.GetSeatUseNumber());
        member.Stand(place.Position, place.Forward);
    }
}
