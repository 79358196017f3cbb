namespace Game;

// After the tour: a room, a gift, and the way home.
public sealed partial class VIPDormitory
{
    private const float vipInRoomWaitting = 10, LongWait = 3, GiftSeconds = 0.5f, JoySeconds = 1.5f;

    private readonly List<VIPRoomSeat> lstDormitory = [];

    private VIPRoomSeat? FreeRoom => lstDormitory.Find(room => room.seatState == SeatState.Idle);

    private async Routine ComeBack(Character nun)
    {
        await nun.LineMoveWithCList(wayIn.GetPath());
        nun.NunTakeLantern(false);
        Queue(nun, dormitoryQueue);
    }

    /// <summary>The first group in line takes the first free room, or leaves when there is none for too long.</summary>
    private async Routine GiveRooms()
    {
        while (true)
        {
            await Until(() => dormitoryQueue.IsArrive());
            var nun = HeadOf(dormitoryQueue);
            double since = Stage.Clock.World.Now;
            bool hasRoom = await Within(vipInRoomWaitting, () => FreeRoom is not null, nun.CList, missing: () => EmojiType.NeedVipBed);
            Leave(nun, dormitoryQueue);
            if (!hasRoom)
            {
                foreach (var guest in nun.CList) guest.ShowEmoji(EmojiGroupType.Angry);
                _ = Run(LeaveDormitory(nun));
                continue;
            }
            if (Stage.Clock.World.Now - since > LongWait)
                foreach (var guest in nun.CList) guest.ShowEmoji(EmojiGroupType.Happy);
            var room = FreeRoom!;
            room.Reserve();
            _ = Run(IntoDormitory(nun, room));
        }
    }

    private async Routine IntoDormitory(Character nun, VIPRoomSeat room)
    {
        try
        {
            await room.Enter(nun, [nun.Position with { Z = corridor.Position.Z }, room.Position with { Z = corridor.Position.Z }]);
            await Stay(nun, room);
        }
        finally
        {
            room.Free();
        }
        await LeaveDormitory(nun);
    }

    private async Routine Stay(Character nun, VIPRoomSeat room)
    {
        foreach (var guest in nun.CList) guest.isLead = false;
        await room.Stay(nun, StayTime);
        Earn(UpgradeManager.Instance.GetBuildIncome(BuildUnitId.VIPDormitoryNumber1 + lstDormitory.IndexOf(room), CharacterType.VIP), room.Position, "VipRoomIncome");
        await room.Gather(nun);
    }

    private async Routine LeaveDormitory(Character nun)
    {
        foreach (var guest in nun.CList) guest.isLead = true;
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
            guest.isLead = false;
        }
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
        nun.M_NunLife?.ShowLife(before, nun.StrengthShare, IsHide: !isTired);
        if (!isTired) NunIntoBuilding(nun);
        else
        {
            nun.NunTakeLantern(true);
            NunsPathManager.Instance.NunGoToDormitory(nun);
        }
    }
}
