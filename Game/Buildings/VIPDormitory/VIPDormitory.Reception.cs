namespace Game;

// The desk: its nun writes a pair in, and another one, if there is one, shows it the house.
public sealed partial class VIPDormitory
{
    private const float TurnSeconds = 0.3f;

    private int hired;

    private bool IsDeskStaffed => nuns.IsArrive();

    /// <summary>A nun comes to work, or back to it. She stands in line until it is her turn to lead.</summary>
    public void NunIntoBuilding(Character character)
    {
        character.Clean();
        character.CList.Clear();
        character.NunTakeLantern(false);
        nuns.EnqueueNavTpos(character, path => TakePlace(character, path), behindDesk.Position);
    }

    internal void HireNun()
    {
        hired++;
        var nun = CharacterManager.Instance.CreateNun(CharacterType.VIPNun);
        var place = nuns.EnqueueCanteenInit(nun, path => TakePlace(nun, path), index: 0);
        nun.Stand(place.Position, place.Forward);
    }

    // At the desk she looks at the guests; those behind her look at the one ahead.
    private static void TakePlace(Character nun, Vector3[] path) => nun.LineMove(path).Then(() => nun.TurnTo(-Vector3.UnitZ, TurnSeconds));

    /// <summary>A pair waits only as long as nobody is at the desk.</summary>
    private async Routine ReceiveGuests()
    {
        while (true)
        {
            await Until(() => doorQueue.IsArrive());
            var leader = HeadOf(doorQueue);
            if (await Within(G.dc.gsd.sceneBase.vipQueueDuration, () => IsDeskStaffed, leader.GetClistIncludeMyself(), missing: () => EmojiType.Yawning))
                await Finish(Run(Receive(leader)));
            else
            {
                Leave(leader, doorQueue);
                _ = Run(GiveUp(leader));
            }
        }
    }

    private async Routine Receive(Character leader)
    {
        var nun = HeadOf(nuns);
        _ = leader.TurnTo(Vector3.UnitZ, TurnSeconds);
        nun.SetAnimationBool("Writing", true);
        nun.cProp.ShowProp(PropName.Pen);
        await doorIntoProgress.SetBar(0, 1, G.dc.gsd.sceneBase.vipEntertainedDuration);
        nun.cProp.ResetProp(PropName.Pen);
        nun.SetAnimationBool("Writing", false);
        Earn(UpgradeManager.Instance.GetBuildIncome(BuildUnitId.VIPNunIncome, CharacterType.VIP), nun.Position, "VipNunIncome");
        Tell(new GuestsReceived(leader));
        if (leader.car is { } car) _ = Run(Moor(car));
        var guide = nuns.Places[1] is { user: { } second } next && next.IsArrvie() ? second.Find<Character>()! : nun;
        nuns.Dequeue(guide);
        await guide.LineMove([.. roundDesk.GetPath(), beforeDesk.Position]);
        Leave(leader, doorQueue);
        _ = Run(GoWork(guide, leader));
    }

    /// <summary>Sends a nun with a pair on the tour of the house, which ends here too.</summary>
    private async Routine GoWork(Character nun, Character leader)
    {
        nun.NunTakeLantern(true);
        nun.CList.AddRange(leader.GetClistIncludeMyself());
        leader.FollowCharacter = nun;
        if (nun.isAddSpeed)
            foreach (var guest in nun.CList) guest.AddSpeedByClick(nun.addSpeedTimer);
        await nun.LineMoveWithCList(wayOut.GetPath());
        OutBuilding(nun);
    }

    /// <summary>Nobody has come to the desk: they go back to their carriage, which still stands at the carpet, and it leaves.</summary>
    private async Routine GiveUp(Character leader)
    {
        foreach (var guest in leader.GetClistIncludeMyself()) guest.ShowEmoji(EmojiGroupType.Angry);
        await leader.LineMoveWithCList([.. doorstep.GetPath(), .. carpet.GetReversePath()]);
        if (leader.car is not { } car) return;
        await VIPBoarding(leader, car);
        car.stopSeat!.Free();
        carriageReception.Free();
        await FlyOff(car, turningAway);
    }
}
