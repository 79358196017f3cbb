using Engine;
using Game;

namespace Tests;

public sealed class EventTests
{
    private readonly Saves saves = new();

    [Fact]
    public void An_event_world_starts_to_its_end_and_pays_its_first_money_once()
    {
        saves.Set("MaxWord", 2);
        for (int i = 0; i < 2; i++) Open(isLoading: true); // the program is killed while it starts
        var stage = Open();
        Assert.Equal(G.dc.gsd.sceneBase.initThemedGachaCoin, G.dc.GetItemInt(nameof(ResourcesType.ThemedGachaCoin)));
        Assert.True(GameManager.Instance.AllInit);
        Assert.IsType<EventMainPanel>(GameManager.Instance.mainUI);
        int money = G.dc.GetItemInt(G.MONEY);
        Assert.Equal((G.dc.gsd.sceneBase.initMoney, 0), (money, G.dc.GetItemInt(G.MONEY, 2)));
        Assert.False(EventMilestoneManager.IsHasScore(Worlds.Harvest)); // it is not earned

        Open();
        Assert.Equal((money, 1, 2), (G.dc.GetItemInt(G.MONEY), saves.Get("event_number1001", 0), saves.Get("MaxWord", 0)));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_player_who_leaves_an_event_during_its_lessons_is_not_paid_again()
    {
        Open(isInLesson: true);
        Assert.False(GameManager.Instance.AllInit);
        int money = G.dc.GetItemInt(G.MONEY);

        Open();
        Assert.Equal(money, G.dc.GetItemInt(G.MONEY));
    }

    private Stage Open(bool isInLesson = false, bool isLoading = false)
    {
        var stage = new Stage(saves: saves);
        LoadingManager.isLoadingFinish = !isLoading;
        if (!isInLesson) NoviceGuidance.Skip(Worlds.Harvest);
        stage.Root.Add(new GameManager { WorldId = 1001, StartsWorld = true });
        stage.Play(seconds: 10);
        return stage;
    }
}
