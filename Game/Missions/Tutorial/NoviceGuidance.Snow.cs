namespace Game;

// The snowy world is shown to somebody who runs a house already: he goes with one family through all it does there, and pays for nothing.
public sealed partial class NoviceGuidance
{
    private const int FirstDoor = 2;
    private const float Haste = 2, NearSize = 12, WideSize = 18, LookSeconds = 0.6f, ArrivalSeconds = 20;

    private static Widget? BuyButton =>
        UIManager.IsOpen<UpgradePanel>() ? UIManager.Get<UpgradePanel>().Node.Find<UpgradeSelectUnit>()?.Node.Find<PriceButton>() : null;

    private async Routine GoWithTheFamily()
    {
        if (BuildManager.Instance.GetBuild(BuildUnitId.Reception) is not Reception reception) return;
        try
        {
            guideSpeedMul = Haste;
            var leader = civilian = reception.CreateOneFamily(FirstDoor);
            Family = GuidedFamily.Received;
            GameManager.Instance.ClickCallBack = leader.ClickAddSpeed;
            Follow(leader, NearSize);
            await Say(1);
            await Say(2);
            await Say(3);
            await HireNun();
            Follow(leader, NearSize);
            await Accompany(leader, GuidedFamily.SignedIn, line: 4);
            await Accompany(leader, GuidedFamily.Praying, line: 5);
            await Await(leader, GuidedFamily.AtTable);
            var noble = CallNoble();
            if (noble.Exists()) await Say(6);
            await Accompany(leader, GuidedFamily.Served, line: 7);
            await Accompany(leader, GuidedFamily.Fed, line: 8);
            if (await DoFirstTask())
            {
                Skip(World); // a reward has been paid: from now on the house stays as it is, whenever the player leaves
                await Say(9);
            }
            if (noble.Exists())
            {
                Follow(noble, WideSize);
                await Say(10);
            }
            await Say(11);
        }
        finally
        {
            (Family, guideSpeedMul) = (GuidedFamily.Fed, 1);
            GameManager.Instance.ClickCallBack = null;
            CameraManager.Instance.CameraFollowStop();
        }
    }

    private static void Follow(Character who, float size)
    {
        CameraManager.Instance.CameraFollow(who.Node);
        _ = CameraManager.Instance.MoveSizeByTime(size, LookSeconds);
    }

    /// <summary>Tells what the family has come to. Whoever reads slowly hears nothing that is over by then.</summary>
    private async Routine Accompany(Character leader, GuidedFamily step, int line)
    {
        await Await(leader, step);
        if (Family == step) await Say(line);
    }

    /// <summary>Waits for the family, which hurries when the player presses anywhere. One that is held up keeps nobody for long.</summary>
    private async Routine Await(Character leader, GuidedFamily step)
    {
        double end = Stage.Clock.World.Now + ArrivalSeconds;
        if (Family < step) leader.ShowClickHandGuide();
        await Until(() => Family >= step || Stage.Clock.World.Now > end);
        if (leader.Exists()) leader.HideClickHandGuide();
        if (Family < step) Family = step;
    }

    /// <summary>The price of one more nun is given to the player, who calls her himself.</summary>
    private async Routine HireNun()
    {
        var nuns = UpgradeManager.Instance.UnitDic[BuildUnitId.ReceptionNumsNumber];
        int before = nuns.curlevel;
        if (nuns.GetNowCost() is not { } price) return;
        Rewards.Give(price, "Guide", effect: RewardEffect.None);
        CameraManager.Instance.CameraFollowStop();
        GameManager.Instance.OpenUpgradeUIByRay(nuns.UnitId);
        await Lead(() => BuyButton, () => nuns.curlevel > before);
        UIManager.Close<UpgradePanel>();
    }

    private static Character? CallNoble()
    {
        if (BuildManager.Instance.GetBuild(BuildUnitId.VIPDormitory) is not VIPDormitory house) return null;
        house.CreatVIPCarriage();
        return house.Node.FindAll<Car>().LastOrDefault(car => car.characters.Count > 0)?.characters[0];
    }

    /// <summary>The player does his first task here and takes what it pays. False when it has to wait.</summary>
    private async Routine<bool> DoFirstTask()
    {
        var missions = MissionManager.Instance;
        if (missions.Current.FirstOrDefault(task => task.IsReady || MissionManager.CanAdvance(task)) is not { } task) return false;
        CameraManager.Instance.CameraFollowStop();
        GameManager.Instance.mainUI?.GuidanceEndShow();
        await Lead(() => BuyButton ?? Card(), () => task.IsReady);
        UIManager.Close<UpgradePanel>();
        await Lead(Card, () => !missions.Current.Contains(task));
        return task.IsClaimed;

        Widget? Card() => GameManager.Instance.mainUI?.tasksPanel?.Find(mission => mission == task);
    }
}
