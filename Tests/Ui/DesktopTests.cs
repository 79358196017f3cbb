using Engine;
using Game;
using Screen;

namespace Tests;

/// <summary>What only somebody with a mouse and a keyboard can do.</summary>
public sealed class DesktopTests
{
    private readonly Run run = new();

    public DesktopTests() => run.Enter();

    [Fact]
    public void A_picture_without_words_says_what_it_is_while_the_pointer_rests_on_it()
    {
        var money = GameManager.Instance.mainUI!.GetTag("MoneyText")!;
        run.Stage.Input.Move(money.ScreenPoint);
        run.Play(seconds: 1);
        Assert.Equal(Texts.NameOf(ResourcesType.Money), Said());
        run.Stage.Input.Move(run.Stage.Camera.Screen / 2);
        run.Play(seconds: 1);
        Assert.Null(Said());
        Assert.Empty(run.Stage.Faults);

        string? Said()
        {
            run.Stage.Screen.Arrange();
            return PointerHint.Instance.Node.FindAll<Text>().FirstOrDefault(text => text.IsSeen)?.Words;
        }
    }

    [Fact]
    public void The_window_knows_each_quality_that_can_be_chosen()
    {
        UIManager.Open<SettingsUI>();
        var chosen = new List<Quality?>();
        for (int i = 0; i < 3; i++)
        {
            UIManager.Get<SettingsUI>().Node.FindAll<LabelButton>().First().Clicked!();
            chosen.Add(Enum.TryParse<Quality>(run.Stage.Saves.Get("Quality", ""), out var quality) ? quality : null);
        }
        Assert.Equal([Quality.Fine, Quality.Plain, null], chosen); // and then the machine decides
    }

    [Fact]
    public void Plus_comes_closer_and_minus_goes_back()
    {
        float before = run.Stage.Camera.Size;
        run.Stage.Input.Type("+");
        run.Play(seconds: 1);
        float near = run.Stage.Camera.Size;
        run.Stage.Input.Type("-");
        run.Play(seconds: 1);
        Assert.InRange(near, 0, before * 0.95f);
        Assert.Equal(before, run.Stage.Camera.Size, 0.01f);
    }
}
