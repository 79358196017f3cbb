namespace Game;

/// <summary>Introduces a new way into a feature with a sentence and a finger, no more than one a day. A player who has found it himself is told nothing.</summary>
public sealed class Introductions : Component
{
    private const float CalmSeconds = 6, TellSeconds = 6;

    private static readonly (string Button, Func<Phrase> Words)[] All =
    [
        ("OktoberfestButton", Texts.MeetAutumn), ("ChristmasButton", Texts.MeetChristmas), // they are over first
        ("collectionBtn", Texts.MeetHandbook), ("BattlePassButton", Texts.MeetWheel), ("PiggyBankButton", Texts.MeetPig), ("GrowthFundButton", Texts.MeetSavings),
    ];

    private readonly OnceADay one = new("Introduction_Day");

    private static bool IsCalm => !NoviceGuidance.Instance.isNoviceGuide && !UIWindown.Instance.HaveUI();

    protected override void OnStart() => Run(TellInTurn());

    private async Routine TellInTurn()
    {
        while (true)
        {
            await RealSeconds(CalmSeconds);
            if (IsCalm && one.IsDue && FindNew() is var (button, words)) await Tell(button, words);
        }
    }

    private async Routine Tell(HudButton button, Func<Phrase> words)
    {
        one.Note();
        button.ComeForward(TellSeconds);
        ToastManager.Show(words(), TellSeconds);
        GuideMaskController.Instance.Point(button);
        try
        {
            double end = Stage.Clock.Real.Now + TellSeconds;
            await Until(() => !IsCalm || Stage.Clock.Real.Now > end);
            if (!IsCalm) Toast.Instance.Hide(); // its finger is gone too
        }
        finally
        {
            GuideMaskController.Instance.EndGuide();
        }
    }

    private static (HudButton, Func<Phrase>)? FindNew()
    {
        foreach (var (name, words) in All)
            if (GameManager.Instance.mainUI?.GetTag(name) is HudButton { IsThere: true, IsKnown: false } button) return (button, words);
        return null;
    }
}
