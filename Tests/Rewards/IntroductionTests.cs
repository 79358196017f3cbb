using Engine;
using Game;

namespace Tests;

public sealed class IntroductionTests
{
    private const int Minutes = 3, Apart = 60; // seconds

    [Fact]
    public void What_is_new_is_introduced_when_it_is_of_use_once_and_one_after_another_and_what_the_player_has_found_himself_never()
    {
        var saves = new Saves();
        saves.Set("Star", 8);
        saves.Set("hud_known_ShopBtn", 1);
        var run = new Run(saves);
        run.Enter();

        var told = new List<(string Words, double At)>();
        while (run.Stage.Clock.Real.Now < Minutes * 60)
        {
            run.Play(seconds: 1);
            UIWindown.Instance.HideAllUI();
            if (GuideMaskController.Instance.Node.FindAll<Text>().FirstOrDefault(text => text.IsSeen) is { Words: { Length: > 0 } said } && told.LastOrDefault().Words != said)
                told.Add((said, run.Stage.Clock.Real.Now));
        }

        var words = told.Select(one => one.Words).ToArray();
        Assert.Contains(Texts.MeetBell().ToString(), words);
        Assert.Contains(Texts.MeetAlbum().ToString(), words);
        Assert.DoesNotContain(Texts.MeetChests().ToString(), words);
        Assert.DoesNotContain(Texts.MeetHandbook().ToString(), words); // nothing has been found yet
        Assert.Distinct(words);
        Assert.All(told.Zip(told.Skip(1)), pair => Assert.InRange(pair.Second.At - pair.First.At, Apart, double.MaxValue));
        Assert.Empty(run.Stage.Faults);
    }
}
