namespace Game;

// Money that pours over the home screen because there will be more of it for a while.
public sealed partial class UIEffect
{
    private const float StreamSeconds = 4, DropEvery = 0.05f, FallSeconds = 1.5f, Sway = 60;

    private Wait? stream;

    /// <summary>Lets it pour as soon as no panel lies over the screen.</summary>
    public void StreamMoney()
    {
        if (stream is not { IsOver: false }) stream = Run(Stream());
    }

    private async Routine Stream()
    {
        await Until(static () => !UIWindown.Instance.HaveUI());
        AudioManager.Instance.GetCoin();
        for (double end = Stage.Clock.Real.Now + StreamSeconds; Stage.Clock.Real.Now < end;)
        {
            _ = Run(Pour());
            await RealSeconds(DropEvery);
        }
    }

    /// <summary>One note sails from the upper edge to the lower one.</summary>
    private async Routine Pour()
    {
        const float Side = 64;
        var from = new Vector2(scatter.NextSingle() * sky.Size.X, sky.Size.Y + Side);
        var note = Take(Icons.Of(ResourcesType.Money), from, Side);
        note.Node.Scale = 0.7f + 0.5f * scatter.NextSingle();
        _ = note.TurnTo(360 * (scatter.NextSingle() - 0.5f), FallSeconds);
        await note.SlideTo(from + new Vector2(Sway * (scatter.NextSingle() * 2 - 1), -sky.Size.Y - 2 * Side), FallSeconds, Ease.Linear);
        Return(note);
    }
}
