using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class RatingTests
{
    private readonly Stage stage = new();

    public RatingTests()
    {
        stage.Root.Add([new RatingPrompt(), new Analytics()]);
        LoadingManager.isLoadingFinish = true;
    }

    [Fact]
    public void Each_good_moment_asks_once_and_nobody_asks_after_an_answer()
    {
        stage.News.Tell(new BuildingEnlarged(11, 2, new Currency()));
        Assert.False(IsAsked()); // he has only just come
        Keys.Star.Value = 5;
        stage.News.Tell(new BuildingEnlarged(11, 2, new Currency()));
        Assert.True(IsAsked());
        UIManager.Close<EvaluatePanel>();
        stage.News.Tell(new BuildingEnlarged(12, 2, new Currency()));
        Assert.False(IsAsked());

        stage.News.Tell(new UnitRaised(BuildUnitId.ReceptionNumsNumber, 4));
        Assert.True(IsAsked());
        var place = stage.Screen.Node.FindAll<Image>().First(image => image is { IsSeen: true, Picture: var picture } && picture == Icons.Hand).ScreenPoint;
        for (int click = 0; click < 2; click++) Press(place with { X = place.X + 100 }, pause: 0.3f); // the first shows the buttons, and nobody has read them
        Assert.True(UIManager.IsOpen<EvaluatePanel>());
        Press<GreenButton>();
        Assert.Equal(1, stage.Saves.Get("Evaluate_Confirm_2", 0));
        Assert.Contains(Analytics.Instance.Events, report => report.Name == "Rating:5");

        stage.News.Tell(new BuildingOpened(BuildUnitId.LiveHouse));
        Assert.False(IsAsked());
        Assert.Empty(stage.Faults);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_would_rather_not_say_is_never_asked_again_whatever_the_world(bool usesKey)
    {
        Keys.Star.Value = 5;
        stage.News.Tell(new BuildingOpened(BuildUnitId.LiveHouse));
        stage.News.Tell(new UnitRaised(BuildUnitId.ReceptionNumsNumber, 4)); // another good moment before he has answered
        Assert.True(IsAsked());
        Press<GreenButton>(); // picks the stars and shows the buttons
        if (usesKey) UIManager.Get<EvaluatePanel>().OnBack();
        else Press<LabelButton>();
        Assert.Equal(1, stage.Saves.Get("Evaluate_Confirm_2", 0));
        Assert.False(IsAsked());

        stage.Saves.Set("Evaluate_Confirm_2", 0);
        RatingPrompt.Skip(Worlds.Ember);
        stage.News.Tell(new BuildingEnlarged(12, 2, new Currency()));
        Assert.False(IsAsked());
    }

    [Fact]
    public void A_look_at_the_page_of_the_house_pays_once()
    {
        FriendsReward.Take();
        Assert.Equal(0, G.dc.GetItemInt(G.DIAMOND));
        for (int i = 0; i < 2; i++)
        {
            FriendsReward.OpenPage();
            FriendsReward.Take();
        }
        Assert.Equal(20, G.dc.GetItemInt(G.DIAMOND));
    }

    private bool IsAsked()
    {
        stage.Play(seconds: 5);
        return UIManager.IsOpen<EvaluatePanel>();
    }

    private void Press<T>() where T : Widget => Press(UIManager.Get<EvaluatePanel>().Node.Find<T>()!.ScreenPoint, pause: 0.5f);

    private void Press(Vector2 place, float pause)
    {
        stage.Input.Move(place);
        stage.Input.Press();
        stage.Frame(1 / 60f);
        stage.Input.Release();
        stage.Play(pause);
    }
}
