namespace Game;

// What lessons are made of: somebody speaks, and a finger shows what to press. A lesson awaits them in turn.
public sealed partial class NoviceGuidance
{
    private const float Patience = 5, CoverSeconds = 1; // what closes lies over other things for a moment

    private TalkWindow? talk;

    /// <summary>Somebody speaks, or there is only one thing that can be pressed.</summary>
    public bool HoldsPlayer => GuideMaskController.Instance.IsMasked || (talk.Exists() && talk.Active);

    /// <summary>Somebody says a line of this world. It is over when the player has read it.</summary>
    public async Routine Say(int line, GuideTall[]? lines = null)
    {
        if (Array.Find(lines ?? G.dc.gsd.guideTalls, row => row.id == line) is not { } row)
        {
            Stage.Log.Error($"Nobody has written the line {line} of the lesson.");
            return;
        }
        if (!talk.Exists()) talk = Stage.Screen.Node.Add(new TalkWindow());
        await talk.Say(row);
        if (lines is null) Tell(new GuideLineRead(line));
    }

    /// <summary>
    /// Darkens everything but one thing until the player has done what it is for. It may not be there yet, or come back later: the finger follows it. While
    /// something lies over it the player is free.
    /// </summary>
    public async Routine Show(Func<Widget?> find, Func<bool> isDone, GuideType shape = GuideType.Rect)
    {
        var mask = GuideMaskController.Instance;
        double reached = Stage.Clock.Real.Now;
        try
        {
            while (!isDone())
            {
                var target = find();
                (target as HudButton)?.ComeForward();
                if (!IsCovered(target)) reached = Stage.Clock.Real.Now;
                if (Stage.Clock.Real.Now - reached > CoverSeconds) mask.EndGuide(); // he has to close what lies over it
                else mask.Guide(target is { IsSeen: true } ? target : null, shape);
                await NextFrame();
            }
        }
        finally
        {
            mask.EndGuide();
        }
    }

    private static bool IsCovered(Widget? target) => target is { IsSeen: true } && Stage.Current.Screen.Hit(target.ScreenPoint) is { } hit and not Spotlight
        && hit.Nearest(widget => widget == target) is null;

    /// <summary>Shows what may never come: when there has been nothing to press for a while, the lesson goes on.</summary>
    public Routine Lead(Func<Widget?> find, Func<bool> isDone)
    {
        double seen = Stage.Clock.Real.Now;
        return Show(Look, () => isDone() || Stage.Clock.Real.Now - seen > Patience);

        Widget? Look()
        {
            var target = find();
            if (target is { IsSeen: true } && IsWithinReach(target.ScreenPoint)) seen = Stage.Clock.Real.Now;
            return target;
        }

        static bool IsWithinReach(Vector2 pixel) => pixel == Vector2.Clamp(pixel, Vector2.Zero, Stage.Current.Camera.Screen);
    }
}
