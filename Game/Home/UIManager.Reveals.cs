namespace Game;

// What is to be admired comes one after another, never over each other. What it brings has been granted before: only the show waits.
public sealed partial class UIManager
{
    private readonly List<(PanelBase Panel, Action Show, bool NeedsCalm)> waiting = [];
    private bool isRevealing;
    private double nextGreeting;

    /// <summary>The world has started, nothing is open, no banner hangs there, and nothing more waits to be shown.</summary>
    public static bool IsCalm => HasStarted && !UIWindown.Instance.HaveUI() && !Fanfare.Instance.IsPlaying && !Instance.waiting.Exists(Instance.IsDue);

    private static bool HasStarted => LoadingManager.isLoadingFinish && !GameManager.Instance.isFreshEnter;

    /// <summary>Shows a reward when its turn comes, over whatever is open.</summary>
    public static void Reveal<T>(Action<T>? give = null) where T : PanelBase => Instance.Wait(give, needsCalm: false);

    /// <summary>Greets the player with a panel when the world has started and nothing else is open.</summary>
    public static void Greet<T>(Action<T>? give = null) where T : PanelBase => Instance.Wait(give, needsCalm: true);

    /// <summary>
    /// Tells the player something in passing. It would lie across a panel or a lesson, so it waits until there is none, and makes way for what opens.
    /// </summary>
    public static void Mention(Func<Wait> tell)
    {
        Instance.Run(TellWhenCalm());

        async Routine TellWhenCalm()
        {
            await Instance.Until(static () => NoviceGuidance.Instance.IsFree);
            var told = tell();
            await Instance.Until(() => told.IsOver || UIWindown.Instance.HaveUI());
            told.Stop();
        }
    }

    /// <summary>Tells it in a short message.</summary>
    public static void Mention(Phrase text)
    {
        var words = text.ToString();
        Mention(() => Toast.Instance.ShowToast(words, ToastManager.UsualSeconds, ResourcesType.None, pid: -1));
    }

    /// <summary>Whether it waits for its turn.</summary>
    public static bool IsWaiting<T>() where T : PanelBase => Instance.waiting.Exists(reveal => reveal.Panel is T);

    private void Wait<T>(Action<T>? give, bool needsCalm) where T : PanelBase
    {
        waiting.Add((Get<T>(), () => Open(give), needsCalm));
        if (!isRevealing) Run(RevealAll());
    }

    private async Routine RevealAll()
    {
        isRevealing = true;
        try
        {
            await Until(() => HasStarted);
            while (waiting.Count > 0)
            {
                await Until(() => waiting.Exists(IsDue));
                var next = waiting.Where(IsDue).MinBy(reveal => reveal.Panel.Turn);
                waiting.Remove(next);
                if (!next.Panel.HasReason) continue;
                next.Show();
                if (next.NeedsCalm) Stage.Screen.Interrupt(SurpriseSeconds);
                // The shop may open over it, and what is bought there shows itself at once.
                await Until(() => !UIWindown.Instance.IsShowPanel(next.Panel) || Front is ShopPanel);
                nextGreeting = Math.Max(nextGreeting, Stage.Clock.Real.Now + next.Panel.Peace);
            }
        }
        finally
        {
            isRevealing = false;
        }
    }

    // Over a lesson that shows the one thing to press it could not be closed.
    private bool IsDue((PanelBase Panel, Action, bool NeedsCalm) reveal) => !GM.KeepsPanelsAway
        && NoviceGuidance.Instance is { isFinishGuide: true, HoldsPlayer: false } && (!reveal.NeedsCalm || MayGreet(reveal.Panel));

    private bool MayGreet(PanelBase panel) => panel.IsTimely && Stage.Clock.Real.Now >= nextGreeting
        && !Fanfare.Instance.IsPlaying && !UIWindown.Instance.HaveUI() && !NoviceGuidance.Instance.isNoviceGuide;
}
