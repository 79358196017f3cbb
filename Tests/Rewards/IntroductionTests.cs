using Engine;
using Game;

namespace Tests;

public sealed class IntroductionTests
{
    [Fact]
    public void What_is_new_is_introduced_once_a_day_and_what_the_player_has_found_himself_never()
    {
        var saves = new Saves();
        saves.Set("Star", 7);
        saves.Set("hud_known_collectionBtn", 1);
        var run = new Run(saves);
        run.Enter();

        Assert.Equal([Texts.MeetWheel().ToString()], Told(seconds: 60));
        GameManager.Instance.mainUI!.GetTag("BattlePassButton")!.Node.Find<HudButton>()!.Press();
        BrixTime.GMNextDay();
        Assert.Equal([Texts.MeetPig().ToString()], Told(seconds: 60));
        Assert.Empty(run.Stage.Faults);

        string[] Told(int seconds)
        {
            var words = new HashSet<string>();
            for (int second = 0; second < seconds; second++)
            {
                run.Play(seconds: 1);
                while (UIWindown.Instance.GetCurPanelName() is { Length: > 0 } open) UIManager.Instance.HideUI(open);
                foreach (var popup in (string[])[UIName.StarRewardPlane, UIName.OfflinePanel, UIName.EvaluatePanel]) UIManager.Instance.HideUI(popup);
                foreach (var text in Toast.Instance.Node.FindAll<Text>().Where(text => text.IsSeen)) words.Add(text.Words);
            }
            return [.. words.Intersect([Texts.MeetHandbook().ToString(), Texts.MeetWheel().ToString(), Texts.MeetPig().ToString(), Texts.MeetSavings().ToString()])];
        }
    }
}
