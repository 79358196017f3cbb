namespace Game;

/// <summary>How much strength a nun has left. It is to be seen only while that changes.</summary>
public sealed class NunLife : Sign
{
    /// <summary>Where it is while she stands, and while she lies.</summary>
    public static readonly Vector3 OverHead = new(0, 2.15f, 0), OverBed = new(0, 0.9f, 0);

    private const float ChangeSeconds = 1, ShownSeconds = 2, FullSeconds = 0.5f;

    // From much to little: up to that share the bar has that colour and icon.
    private static readonly (float Share, Colour Colour, EmojiType Mood)[] Moods =
        [(1, 0x8FD65C, EmojiType.Smiling), (0.6f, 0xFFC93C, EmojiType.Slightly), (0.3f, 0xE8543F, EmojiType.Yawning)];

    private readonly Character nun;
    private readonly Image slider, mood;
    private Wait? hiding;

    public NunLife(Character nun)
    {
        this.nun = nun;
        Active = GM.isShowNunsPhysicalBar && !GM.isHideNunsPhysicalBar;
        Children =
        [
            new Image(Skins.BarGroove)
            {
                OwnSize = new(92, 24),
                Children =
                [
                    slider = new Image(Skins.Strength) { Place = Fill(5) },
                    mood = new Image(Icons.Of(EmojiType.Smiling)) { OwnSize = new(40, 40), Place = Left(-24) },
                ],
            },
        ];
        InitLife(1);
    }

    /// <summary>Where it is, seen from her.</summary>
    public Vector3 LifePos { get; set; } = OverHead;

    public void InitLife(float value)
    {
        slider.Filled = value;
        Colour(value);
    }

    /// <summary>Shows the change from one share of her strength to another, and hides it later when <paramref name="isBrief"/>.</summary>
    public void ShowLife(float before, float value, bool isBrief)
    {
        if (GM.isHideNunsPhysicalBar) return;
        Active = true;
        hiding?.Stop();
        slider.Filled = before;
        slider.FillTo(value, ChangeSeconds).Then(() => Colour(value));
        if (isBrief) HideLife(ShownSeconds);
    }

    /// <summary>Fills it while she sleeps. Done when she is rested.</summary>
    public Wait ShowLifeTween(float time)
    {
        Active = !GM.isHideNunsPhysicalBar;
        hiding?.Stop();
        return slider.FillTo(1, time, Ease.Linear).Then(() =>
        {
            Colour(1);
            HideLife(FullSeconds);
        });
    }

    public void HideLife()
    {
        if (!GM.isShowNunsPhysicalBar) Active = false;
    }

    public void HideLife(float time)
    {
        hiding?.Stop();
        hiding = Run(HideLater(time));
    }

    // The first late update comes only a frame later, and until then it would lie somewhere in the street.
    protected override void OnEnable() => OnLateUpdate();

    protected override void OnLateUpdate()
    {
        Position = nun.BodyPosition + LifePos;
        Colour(slider.Filled);
    }

    private void Colour(float value)
    {
        var (_, colour, face) = Moods[0];
        foreach (var entry in Moods)
            if (entry.Share >= value) (_, colour, face) = entry;
        (slider.Tint, mood.Picture) = (colour, Icons.Of(face));
    }

    private async Routine HideLater(float seconds)
    {
        await Seconds(seconds);
        HideLife();
    }
}
