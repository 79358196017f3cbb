using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class GuideTests
{
    private const double Longest = 40;

    private readonly Saves saves = new();
    private Run run;

    public GuideTests() => run = new Run(saves, isGreeted: true);

    private static NoviceGuidance Guide => NoviceGuidance.Instance;
    private static bool IsGreeted => Run.IsInWorld && Guide.isFinishGuide;
    private Stage Stage => run.Stage;

    [Theory]
    [InlineData("looks on")]
    [InlineData("presses everywhere")]
    [InlineData("presses Escape")]
    [InlineData("resizes the window")]
    [InlineData("changes the language")]
    [InlineData("closes the game")]
    [InlineData("is shown something else")]
    public void Whatever_a_newcomer_does_he_is_greeted_to_the_end_and_can_play(string what)
    {
        for (int moment = 0; !IsGreeted; moment++)
        {
            Assert.True(Stage.Clock.Real.Now < Longest, "the greeting never ends");
            run.Play(seconds: 0.7f);
            if (Run.IsInWorld && !IsGreeted) Do(what, moment);
        }

        run.Play(seconds: 1);
        Assert.True(GameManager.Instance is { isUserInput: true, isCanControl: true });
        Assert.Equal((1, false), (GameManager.Instance.mainUI!.Opacity, GameManager.Instance.mainUI.IsGhost));
        Assert.Equal(G.dc.gsd.sceneBase.initMoney, G.dc.GetItemInt(G.MONEY));
        Assert.False(UIWindown.Instance.HaveUI());
        Assert.Empty(Stage.Faults);

        run = new Run(saves, isGreeted: true);
        run.Enter();
        Assert.True(Guide.isFinishGuide);
    }

    [Fact]
    public void A_player_who_presses_where_the_finger_points_has_bought_something_within_half_a_minute()
    {
        run.Enter();
        double begun = Stage.Clock.Real.Now;
        while (UpgradeManager.Instance.GetUnitLevel(BuildUnitId.ReceptionLimit) < 2)
        {
            Assert.True(Stage.Clock.Real.Now - begun < 30);
            run.Play(seconds: 0.5f);
            if (run.Shown is { } place) run.Press(place);
        }
        Assert.Empty(Stage.Faults);
    }

    private void Do(string what, int moment)
    {
        switch (what)
        {
            case "presses everywhere":
                foreach (var place in (Vector2[])[new(40, 40), new(375, 90), new(700, 1200), new(130, 250)]) run.Press(place);
                break;
            case "presses Escape": Stage.Input.Press(Key.Escape); break;
            case "resizes the window": Stage.Camera.Screen = moment % 2 == 0 ? new(1600, 900) : new(600, 1100); break;
            case "changes the language": LanguageManager.Instance.ChangeText(LanguageManager.All[moment % LanguageManager.All.Length]); break;
            case "is shown something else": CameraManager.Instance.MoveToLookatPointByTime(default, duration: 1); break;
            case "closes the game" when moment % 3 == 0 && moment < 30: run = new Run(saves, isGreeted: true); break;
        }
    }
}
