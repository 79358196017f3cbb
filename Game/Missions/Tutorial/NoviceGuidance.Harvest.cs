namespace Game;

// The first minute at a fair: from a nun who has nothing to do to the first money. Whatever has been bought stays, so the lesson goes on there.
public sealed partial class NoviceGuidance
{
    private const int Staffed = 5, Opened = 8, Driven = 10, Rewarded = 13;

    private static readonly Saved<int> fairStep = new("GuidanceStep", 0);

    private static EventWarehouseMgr Trade => EventWarehouseMgr.Instance;

    /// <summary>How often a fair has begun for this player.</summary>
    private static int Fairs => Keys.EventsIn(World).Value;

    private async Routine OpenTheFair()
    {
        await Until(() => GameManager.Instance.isInitComplete); // by then this fair has been counted
        var skip = Fairs > 1 ? Stage.Screen.Node.Add(new SkipButton(SkipTheFair)) : null;
        try
        {
            EventDormitoryMgr.Instance.BeginWork(); // who has been sent before picks on
            if (fairStep.Value < Staffed) await SendFirstNun();
            if (fairStep.Value < Opened) await OpenFirstBarn();
            if (fairStep.Value < Driven) await BuyFirstCart();
            GameManager.Instance.mainUI?.GuidanceEndShow();
            if (fairStep.Value < Rewarded) await TakeFirstReward();
            await Say(6);
            await Lead(() => Hud?.GetTag("LotteryBtn"), UIManager.IsOpen<LotteryPanel_1001>);
            await Say(7);
            _ = Run(PointAtDraw());
        }
        finally
        {
            skip?.Destroy();
            CameraManager.Instance.CameraFollowStop();
        }
    }

    /// <summary>When the lessons are skipped, what they lead to is done for the player. Without a barn and a cart there would never be any money.</summary>
    private void SkipTheFair()
    {
        GMSkipGuide();
        var (orchard, barn) = (EventUpgradeMgr.Instance.BuildingDic.Values.First(), Trade.warehouses[0]);
        if (orchard.NowPeopleNumber == 0) EventUpgradeMgr.Instance.DispatchNuns(orchard.BuildingId);
        if (!barn.IsUnlock)
        {
            GiveMissing(barn.Cost);
            barn.BtnClick();
        }
        if (Trade.CarLevel > 0) return;
        GiveMissing(new(ResourcesType.Money, Trade.GetCarUpgradeCost()));
        Trade.BuyCar();
    }

    private async Routine SendFirstNun()
    {
        var orchard = EventUpgradeMgr.Instance.BuildingDic.Values.First();
        await GameManager.Instance.ChangeUpdateCamera(orchard.BuildingId);
        await Say(1);
        await Say(2);
        await Visit(orchard.BuildingId, UIManager.IsOpen<EventUpgradePanel>);
        await Lead(() => UIManager.Get<EventUpgradePanel>().Node.Find<CrewRow>()?.Plus, () => orchard.NowPeopleNumber > 0);
        fairStep.Value = Staffed;
        UIManager.Close<EventUpgradePanel>();
    }

    private async Routine OpenFirstBarn()
    {
        var barn = Trade.warehouses[0];
        await GameManager.Instance.ChangeUpdateCamera(barn.Id);
        await Say(3);
        await Visit(barn.Id, UIManager.IsOpen<EventStoreHousePanel>);
        GiveMissing(barn.Cost);
        await Lead(() => ButtonIn<BarnRow>(), () => barn.IsUnlock);
        fairStep.Value = Opened;
    }

    private async Routine BuyFirstCart()
    {
        var barn = Trade.warehouses[0];
        if (!UIManager.IsOpen<EventStoreHousePanel>()) GameManager.Economy.Open(barn.Id);
        await Say(4);
        GiveMissing(new(ResourcesType.Money, Trade.GetCarUpgradeCost()));
        await Lead(() => ButtonIn<CartRow>(), () => Trade.CarLevel > 0);
        fairStep.Value = Driven;
        UIManager.Close<EventStoreHousePanel>();
        if (CarManager.Instance.carsTotal is not [var cart, ..]) return;
        CameraManager.Instance.CameraFollow(cart.Node);
        double end = Stage.Clock.World.Now + ArrivalSeconds;
        await Until(() => barn.IsServed || Stage.Clock.World.Now > end);
        CameraManager.Instance.CameraFollowStop();
    }

    private async Routine TakeFirstReward()
    {
        await Say(5);
        if (MissionManager.Instance.Current.FirstOrDefault(mission => mission.IsReady) is { } done)
            await Lead(() => Hud?.Node.Find<NextTask>(), () => done.IsClaimed);
        fairStep.Value = Rewarded;
    }

    /// <summary>After the lesson the finger still shows how to draw, until somebody has drawn or gone.</summary>
    private async Routine PointAtDraw()
    {
        var finger = GuideMaskController.Instance;
        var tokens = LotteryMgr.Tokens;
        while (UIManager.IsOpen<LotteryPanel_1001>() && LotteryMgr.Tokens == tokens)
        {
            finger.Point(UIManager.Get<LotteryPanel_1001>().Node.Find<PriceButton>());
            await NextFrame();
        }
        finger.EndGuide();
    }

    /// <summary>Lets the player press a building as he will do it later, until that has opened what is there.</summary>
    private async Routine Visit(int building, Func<bool> isOpen)
    {
        if (ShotManager.Instance.GetTag(building) is not { } place) return;
        var mark = Stage.Screen.Node.Add(new PlaceMark(place.Position, () => GameManager.Economy.Open(building)));
        try
        {
            await Lead(() => mark, isOpen);
        }
        finally
        {
            mark.Destroy();
        }
    }

    private static MainUI? Hud => GameManager.Instance.mainUI;

    private static PriceButton? ButtonIn<T>() where T : Widget =>
        UIManager.IsOpen<EventStoreHousePanel>() ? UIManager.Get<EventStoreHousePanel>().Node.Find<T>()?.Node.Find<PriceButton>() : null;

    private static void GiveMissing(ResourcesData price)
    {
        if (!Wallet.Holds(price)) Rewards.Give(price, "Guide", effect: RewardEffect.None);
    }
}
