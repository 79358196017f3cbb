namespace Game;

// Who is here already when the world opens.
public sealed partial class Canteen
{
    public override void InitCreateFamily(int number)
    {
        for (int i = 0; i < number && HasRoomForFamily; i++)
        {
            var lead = CharacterManager.Instance.CreateCivilian(default);
            var family = lead.GetClistIncludeMyself();
            var table = tables.Find(table => table.GetSurplusNumber() >= family.Count);
            foreach (var member in family)
            {
                member.IsDress = true;
                member.IsOnPrayer = table is null;
                member.characterTrigger.InitDressReset(hasCross: table is null);
                member.Cleanse(Character.Prayed);
            }
            if (table is not null) table.InitArrangeCharacterSeat(lead);
            else family.ForEach(CivilianQueues.PutAtEnd);
        }
    }

    // A line that grew would reach the one before the church.
    private bool HasRoomForFamily => FindTable(MostMembers) is not null || CivilianQueues.GetSeatIdleNumber() >= MostMembers;
}
