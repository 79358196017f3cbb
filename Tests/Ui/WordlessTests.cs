using Engine;
using Game;

namespace Tests;

/// <summary>Opens every panel and looks for buttons that are nothing but a picture, and say nothing under the pointer either.</summary>
public sealed class WordlessTests
{
    // Crosses, signs, stars and faces need no words.
    private static readonly Picture[] Plain = [Skins.Close, Icons.Plus, Icons.Less, Icons.EmptyStar, Icons.Star, Skins.Portrait, Skins.ChosenPortrait];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_can_be_pressed_says_what_it_is(bool isAtTheFair)
    {
        var stage = isAtTheFair ? new FairVisit().Stage : GoHome();
        var silent = new HashSet<string>(FindSilent(stage));
        foreach (var panel in UIManager.Panels.Where(panel => isAtTheFair || panel != typeof(LotteryPanel_1001)))
        {
            UIManager.Instance.ShowUI(panel.Name);
            stage.Play(seconds: 0.5f);
            silent.UnionWith(FindSilent(stage));
            UIWindown.Instance.HideAllUI();
            stage.Play(seconds: 0.5f);
        }
        Assert.Empty(silent);
    }

    private static Stage GoHome()
    {
        var saves = new Saves();
        saves.Set(Keys.Star.Name, 14);
        var run = new Run(saves);
        run.Enter();
        return run.Stage;
    }

    private static IEnumerable<string> FindSilent(Stage stage)
    {
        stage.Screen.Arrange();
        return stage.Screen.Node.FindAll<Button>()
            .Where(button => button is { IsSeen: true, Clicked: not null, Picture: { } look } && !Plain.Contains(look) && !Speaks(button))
            .Select(button => string.Join('/', Line(button.Node).Take(5).Reverse().Select(node => node.Name)));
    }

    private static bool Speaks(Button button) => Line(button.Node).Any(node => node.Find<Widget>()?.Meaning is not null)
        || button.Node.FindAll<Text>().Any(text => text is { IsSeen: true, Words.Length: > 0 } && text.Node.Parent!.Name != nameof(Badge));

    private static IEnumerable<Node> Line(Node? node)
    {
        for (; node is not null; node = node.Parent) yield return node;
    }
}
