namespace Game;

// After the tour: a room, a gift, and the way home.
public sealed partial class VIPDormitory
{
    private const float GiftSeconds = 0.5f, ReachSeconds = 0.9f, JoySeconds = 0.6f;

    protected override CQueue WaitingLine => dormitoryQueue;
    protected override int FirstRoom => BuildUnitId.VIPDormitoryNumber1;
    protected override string Channel => "VipRoomIncome";
    protected override EmojiType Complaint => EmojiType.NeedVipBed;

    protected override Vector3[] WayTo(VIPRoomSeat room, Character nun) =>
        [nun.Position with { Z = corridor.Position.Z }, room.Position with { Z = corridor.Position.Z }];

    private async Routine ComeBack(Character nun)
    {
        await nun.LineMoveWithCList(wayIn.GetPath());
        nun.NunTakeLantern(false);
        Queue(nun, dormitoryQueue);
    }

    protected override async Routine LeaveRooms(Character nun)
    {
        _ = Run(CallToGetUser(nun.CList[0]));
        await nun.LineMoveWithCList([nun.Position with { Z = corridor.Position.Z }, .. toGifts.GetPath()]);
        Queue(nun, giftQuene);
    }

    /// <summary>Nobody leaves without a gift. It is their own nun who hands it over.</summary>
    private async Routine GiveGifts()
    {
        while (true)
        {
            await Until(() => giftQuene.IsArrive());
            await Finish(Run(GiveGift(HeadOf(giftQuene))));
        }
    }

    private async Routine GiveGift(Character nun)
    {
        Character[] guests = [.. nun.CList];
        _ = nun.TurnTo(Vector3.UnitZ, TurnSeconds);
        await giftProgress.SetBar(0, 1, GiftSeconds);
        nun.Node.Face(guests[0].Position - nun.Position);
        nun.PlayAnimation("TakeGift");
        guests[0].ShowEmoji(EmojiGroupType.Happy);
        foreach (var guest in guests)
        {
            guest.PlayAnimation("EmotionHappy");
            (guest.isLead, guest.IsHappy) = (false, true);
        }
        await Seconds(ReachSeconds);
        nun.cProp.HideProp(PropName.Gif);
        guests[0].cProp.ShowProp(PropName.Gif); // it goes home with them
        await Seconds(JoySeconds);
        Leave(nun, giftQuene);
        nun.CList.Clear();
        _ = Run(SendHome(guests[0]));
        SendBack(nun);
    }

    /// <summary>A pair goes out to where carriages come down.</summary>
    private async Routine SendHome(Character leader)
    {
        leader.FollowCharacter = null;
        Tell(new GuestsServed(leader));
        await leader.LineMoveWithCList(wayHome.GetPath());
        Queue(leader, vipWaitingQueue);
    }

    /// <summary>A tour costs her strength. She goes back to the desk, or to bed when none is left.</summary>
    private void SendBack(Character nun)
    {
        float before = nun.StrengthShare;
        nun.PhysicalStrength -= G.dc.gd.baseData.VIPCutPhysicalStrength;
        bool isTired = nun.PhysicalStrength <= 0;
        nun.M_NunLife?.ShowLife(before, nun.StrengthShare, isBrief: !isTired);
        if (!isTired) NunIntoBuilding(nun);
        else
        {
            nun.NunTakeLantern(true);
            NunsPathManager.Instance.NunGoToDormitory(nun);
        }
    }
}
