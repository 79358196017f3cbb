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
            if (GuideMaskController.Instance.Node.FindAll<Text>().FirstOrDefault(text => text.IsSeen) is { Words: { Length: > 0 } said } bubble
                && told.LastOrDefault().Words != said)
            {
                told.Add((said, run.Stage.Clock.Real.Now));
                Assert.True(bubble.ScreenPoint.Y > GameManager.Instance.mainUI!.tasksPanel!.Gift.ScreenPoint.Y); // the tasks below stay in use
            }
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

    [Fact]
    public void What_a_star_level_opens_comes_one_after_another_and_is_all_there_at_the_next_start()
    {
        var saves = new Saves();
        saves.Set("Star", 8);
        foreach (var way in (string[])["CivilianButton", "PuzzleBtn", "MunicipalBtn", "OrderButton"]) saves.Set($"hud_known_{way}", 1);
        var run = new Run(saves);
        run.Enter();
        int open = CountWays();
        House.Give(ResourcesType.StarEXP, StarLevelManager.Instance.GetCurMaxExp().GetValueInt());
        Assert.Equal(open + 1, CountWays());

        var opened = new List<double>();
        for (double begun = run.Stage.Clock.Real.Now; run.Stage.Clock.Real.Now < begun + Minutes * 60; open = CountWays())
        {
            run.Play(seconds: 1);
            UIWindown.Instance.HideAllUI();
            opened.AddRange(Enumerable.Repeat(run.Stage.Clock.Real.Now, CountWays() - open));
        }
        Assert.InRange(opened.Count, 2, Minutes + 1);
        Assert.All(opened.Skip(1).Zip(opened.Skip(2)), pair => Assert.InRange(pair.Second - pair.First, Apart, double.MaxValue));

        new Run(saves).Enter();
        Assert.DoesNotContain(Ways(), way => way.IsDue(level: 9));
    }

    [Fact]
    public void What_the_player_has_used_stays_open_though_newcomers_need_more_stars_for_it()
    {
        var saves = new Saves();
        saves.Set("Star", 5);
        saves.Set("hud_known_MunicipalBtn", 1);
        new Run(saves).Enter();
        Assert.Equal(["MunicipalBtn"], Ways().Where(way => way is { IsUnlock: true, Star: > 5 }).Select(way => way.Node.Name));
    }

    private static IEnumerable<HudButton> Ways() => GameManager.Instance.mainUI!.Node.FindAll<HudButton>();
    private static int CountWays() => Ways().Count(way => way.IsUnlock);
}
