using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class LessonTests
{
    private static readonly Saved<bool> knowsBell = new("knows_bell", false), knowsKeys = new("knows_keys", false);

    private readonly House house = new();
    private readonly List<string> given = [];

    private static NoviceGuidance Guide => NoviceGuidance.Instance;

    [Fact]
    public void Short_lessons_come_one_after_another_and_one_that_was_cut_short_is_given_again()
    {
        Teach();
        house.Stage.Play(seconds: 2);
        Assert.Equal(["bell"], given);
        Assert.True(Guide.isNoviceGuide);

        house.Open(later: 5); // in the middle of it
        given.Clear();
        Teach();
        house.Stage.Play(seconds: 8);
        Assert.Equal(["bell", "bell over", "keys", "keys over"], given);

        Teach();
        house.Stage.Play(seconds: 4);
        Assert.Equal((4, false), (given.Count, Guide.isNoviceGuide));
    }

    [Fact]
    public void A_lesson_whose_time_passes_before_its_turn_comes_is_given_when_it_is_due_again()
    {
        bool isDue = true;
        Guide.Teach(knowsKeys, () => Give("keys"));
        Guide.Teach(knowsBell, () => Give("bell"), isDue: () => isDue);
        house.Stage.Play(seconds: 2);
        isDue = false;
        house.Stage.Play(seconds: 10);
        Assert.Equal((2, false), (given.Count, knowsBell.Value));
        isDue = true;
        house.Stage.Play(seconds: 5);
        Assert.Equal(["keys", "keys over", "bell", "bell over"], given);
    }

    [Fact]
    public void Only_what_the_finger_points_at_can_be_pressed_until_that_has_been_done()
    {
        var pressed = new List<string>();
        var screen = house.Stage.Screen;
        Widget? right = null;
        var wrong = screen.Node.Add(new Button(null) { Place = Place.BottomLeft(100, 100, 80, 80), Clicked = () => pressed.Add("wrong") });
        Guide.Teach(knowsBell, () => Guide.Show(() => right, () => pressed.Contains("right")));
        house.Stage.Play(seconds: 1);
        screen.Tap(wrong.ScreenPoint); // what it is about is not there yet

        right = screen.Node.Add(new Button(null) { Place = Place.BottomLeft(400, 700, 80, 80), Clicked = () => pressed.Add("right") });
        screen.Arrange();
        house.Stage.Play(seconds: 1);
        screen.Tap(wrong.ScreenPoint);
        screen.Tap(right.ScreenPoint);
        house.Stage.Play(seconds: 1);
        screen.Tap(wrong.ScreenPoint);

        Assert.Equal(["right", "wrong"], pressed);
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void A_lesson_goes_on_when_what_is_to_be_pressed_stays_beyond_the_edge()
    {
        var gone = house.Stage.Screen.Node.Add(new Button(null) { Place = Place.BottomLeft(100, -400, 80, 80) });
        Guide.Teach(knowsBell, () => Guide.Lead(() => gone, static () => false));
        house.Stage.Play(seconds: 2);
        Assert.True(Guide.HoldsPlayer);
        house.Stage.Play(seconds: 6);
        Assert.False(Guide.HoldsPlayer);
    }

    [Fact]
    public void A_lesson_holds_nobody_while_something_lies_over_what_is_to_be_pressed()
    {
        var screen = house.Stage.Screen;
        var shown = screen.Node.Add(new Button(null) { Place = Place.BottomLeft(100, 700, 80, 80) });
        Guide.Teach(knowsBell, () => Guide.Lead(() => shown, static () => false));
        house.Stage.Play(seconds: 2);
        Assert.True(Guide.HoldsPlayer);
        var card = screen.Node.Add(new Button(null) { Place = Place.Fill() });
        house.Stage.Play(seconds: 10);
        Assert.False(Guide.HoldsPlayer);
        card.Destroy();
        house.Stage.Play(seconds: 1);
        Assert.True(Guide.HoldsPlayer);
    }

    [Fact]
    public void A_lesson_waits_for_a_place_beyond_the_edge_whose_mark_can_be_pressed()
    {
        var window = new Vector2(674, 700); // what is reckoned to lie on its right edge lies a little beyond it
        house.Stage.Camera.Screen = window;
        house.Stage.Screen.Resize(window);
        var mark = house.Stage.Screen.Node.Add(new PlaceMark(new(500, 0, 0), static () => { }));
        Guide.Teach(knowsBell, () => Guide.Lead(() => mark, static () => false));
        house.Stage.Play(seconds: 8);
        Assert.True(Guide.HoldsPlayer);
    }

    [Fact]
    public void A_lesson_hears_how_its_family_gets_on_and_the_house_hurries_until_that_has_eaten()
    {
        var (news, leader) = (house.Stage.News, new Character(CharacterType.Civilian));
        Guide.FollowFamily();
        news.Tell(new FamilySignedIn());
        Assert.False(Guide.hasNunCreated); // nobody can have received it yet

        (Guide.civilian, Guide.Family, Guide.guideSpeedMul) = (leader, GuidedFamily.Received, 2);
        news.Tell(new FamilySignedIn());
        news.Tell(new PrayerBegun());
        news.Tell(new FamilyCameToEat());
        news.Tell(new MealCooked());
        news.Tell(new MealEaten(new Character(CharacterType.Civilian)));
        Assert.Equal((GuidedFamily.Served, 2f), (Guide.Family, Guide.guideSpeedMul));

        news.Tell(new MealEaten(leader));
        Assert.Equal((GuidedFamily.Fed, 1f), (Guide.Family, Guide.guideSpeedMul));
    }

    [Fact]
    public void What_begins_anew_forgets_the_levels_of_its_own_world_alone()
    {
        foreach (int world in (int[])[1, 2]) PlayerPrefsDictionary.SetInt($"{world}_{BuildUnitId.ReceptionIncome}", 7);

        UpgradeManager.GuideClearData(1);

        Assert.Equal([0, 7], [.. new[] { 1, 2 }.Select(world => PlayerPrefsDictionary.GetInt($"{world}_{BuildUnitId.ReceptionIncome}", 0))]);
    }

    private void Teach()
    {
        Guide.Teach(knowsBell, () => Give("bell"));
        Guide.Teach(knowsKeys, () => Give("keys"));
    }

    private async Routine Give(string what)
    {
        given.Add(what);
        await house.Stage.Screen.FadeTo(1, seconds: 3);
        given.Add(what + " over");
    }
}
