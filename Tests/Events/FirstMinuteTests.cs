using Game;

namespace Tests;

public sealed class FirstMinuteTests
{
    private const float Reading = 1.2f, Minute = 60;

    private readonly FairVisit visit = new(isNew: true);

    private static bool IsOver => NoviceGuidance.Instance.isFinishGuide;

    [Fact]
    public void A_newcomer_who_presses_what_he_is_shown_spends_and_earns_within_a_minute()
    {
        double begun = visit.Stage.Clock.World.Now, earned = 0;
        visit.Hear<ResourceGained>(news => earned = news.Type == ResourcesType.Money ? visit.Stage.Clock.World.Now - begun : earned);
        while (!IsOver || earned == 0)
        {
            Assert.InRange(visit.Stage.Clock.World.Now - begun, 0, Minute);
            Follow();
        }
        Assert.Equal((1, 1, 1), (EventWarehouseMgr.Instance.CarLevel, EventWarehouseMgr.Instance.warehouses[0].curlevel, Nuns));
        Assert.True(UIManager.IsOpen<LotteryPanel_1001>());
        Assert.Empty(visit.Stage.Faults);
    }

    /// <summary>The program is killed again and again, wherever he is. He pays for nothing twice, and his nun goes on picking.</summary>
    [Fact]
    public void However_often_a_newcomer_is_interrupted_he_comes_to_the_end()
    {
        var fate = new Random(3);
        for (int life = 0; !IsOver; life++)
        {
            Assert.InRange(life, 0, 40);
            double end = visit.Stage.Clock.World.Now + 12 * fate.NextDouble();
            while (!IsOver && visit.Stage.Clock.World.Now < end) Follow();
            if (!IsOver) visit.Enter(seconds: 1);
        }
        Assert.Equal((1, 1, 1), (EventWarehouseMgr.Instance.CarLevel, EventWarehouseMgr.Instance.warehouses[0].curlevel, Nuns));
        int before = House.Money;
        visit.Stage.Await(() => House.Money > before, longest: Minute);
        Assert.Empty(visit.Stage.Faults);
    }

    [Fact]
    public void The_way_he_is_shown_comes_forward_though_nothing_waits_there()
    {
        while (visit.Stage.Saves.Get("GuidanceStep", 0) < 13) Follow();
        Wallet.Pay(ResourcesType.ThemedGachaCoin, LotteryMgr.Tokens, "Test");
        while (!IsOver) Follow();
        Assert.True(UIManager.IsOpen<LotteryPanel_1001>());
    }

    /// <summary>The newcomer reads what is said and presses what the finger points at.</summary>
    private void Follow()
    {
        visit.Stage.Screen.Arrange(); // as every picture does
        visit.Stage.Play(Reading);
        if (GuideMaskController.Instance.Target is { IsSeen: true } target) visit.Press(target);
        else if (visit.Stage.Screen.Node.FindAll<TalkWindow>().FirstOrDefault(talk => talk.Active) is { } talk) visit.Press(talk);
    }

    [Fact]
    public void At_his_second_fair_a_player_can_skip_the_lessons_and_earns_all_the_same()
    {
        visit.Stage.Saves.Set($"event_number{Worlds.Harvest}", 2);
        visit.Enter(seconds: 3);
        while (GuideMaskController.Instance.Target is null) Follow();
        visit.Press(visit.Stage.Screen.Node.Find<SkipButton>()!); // also while all else is dark
        visit.Stage.Play(seconds: 0.3f);
        visit.Stage.Screen.Tap(visit.Stage.Input.Pointer);
        Assert.False(UIWindown.Instance.HaveUI()); // the second click of two does not go to the shop
        int before = House.Money;
        Assert.Equal((true, 1, 1, 1), (IsOver, EventWarehouseMgr.Instance.CarLevel, EventWarehouseMgr.Instance.warehouses[0].curlevel, Nuns));
        visit.Stage.Await(() => House.Money > before, longest: Minute);
        Assert.Empty(visit.Stage.Faults);
    }

    private static int Nuns => EventUpgradeMgr.Instance.BuildingDic[Workshops.Orchard.Id].NowPeopleNumber;
}
