using System.Numerics;
using Engine;
using Game;

namespace Tests;

/// <summary>Somebody presses whatever there is. What must never happen is found here, in features that nobody thought of together.</summary>
[Trait("Category", "Long")]
public sealed class WildPlayTests
{
    private const int Deeds = 3000;

    private readonly Run run;

    public WildPlayTests()
    {
        var saves = new Saves();
        saves.Set("Star", 9);
        saves.Set(G.DATA_CENTER, """{"keys":["Money_2","Diamond","Coin"],"values":[{"value":[0,0,350,12]},{"value":[0,900]},{"value":[0,800]}]}""");
        run = new Run(saves);
        run.Enter();
    }

    private Input Input => run.Stage.Input;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void However_wildly_one_plays_nothing_fails_and_everything_can_be_closed(int seed)
    {
        var random = new Random(seed);
        for (int i = 0; i < Deeds; i++)
        {
            if (UIManager.IsOpen<QuitPanel>()) GoBack(); // nobody leaves
            else Do(random);
            run.Play(random.Next(12) / 60f);
        }

        run.Play(seconds: 15);
        for (int i = 0; i < 10 && UIWindown.Instance.HaveUI(); i++)
        {
            GoBack();
            run.Play(seconds: 1); // what has waited comes now
        }
        Assert.False(UIWindown.Instance.HaveUI());
        Assert.True(GameManager.Instance.isCanControl);
        Assert.DoesNotContain(run.Stage.Screen.Node.FindAll<PanelBase>(), panel => panel is { Active: true } and not MainUI);
        Assert.All(run.Stage.Screen.Node.FindAll<HudGroup>(), group => Assert.InRange(group.ScreenPoint.X, 0, run.Stage.Screen.Size.X)); // back from the sides
        Assert.Empty(run.Stage.Faults);
    }

    private void Do(Random random)
    {
        switch (random.Next(20))
        {
            case 0: GoBack(); break;
            case 1: Input.Turn(random.Next(-3, 4)); break;
            case 2: run.Pause(seconds: random.Next(3) == 0 ? 4000 : 20); break;
            case 3: run.Drag(Anywhere(random), Anywhere(random)); break;
            case < 12: run.Press(Anywhere(random)); break;
            default:
                run.Stage.Screen.Arrange();
                var buttons = run.Stage.Screen.Node.FindAll<Widget>().Where(widget => widget is { Clicked: not null, IsSeen: true }).ToArray();
                if (buttons.Length > 0) run.Press(buttons[random.Next(buttons.Length)].ScreenPoint);
                break;
        }
    }

    private void GoBack()
    {
        Input.Press(Key.Escape);
        run.Frame();
        run.Play(seconds: 0.1f);
    }

    private static Vector2 Anywhere(Random random) => new(random.Next(750), random.Next(1334));
}
