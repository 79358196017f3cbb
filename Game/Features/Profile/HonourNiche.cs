namespace Game;

/// <summary>A niche in the wall of honour: lit, with a trophy in it, or dark, with the shadow of one.</summary>
public sealed class HonourNiche : Image
{
    private const float LightSeconds = 0.5f;

    /// <param name="tier">1 for the lowest trophy of the wall.</param>
    /// <param name="spot">The middle of its foot, and how large it is.</param>
    public HonourNiche(HonorData honour, int tier, (float X, float Y, float Side) spot) : base(Icons.DarkNiche)
    {
        (Honour, Tier) = (honour, tier);
        float side = spot.Side;
        var inside = Bottom(0.15f * side, 0.62f * side, 0.62f * side);
        Place = Bottom(0, side, side) with { Offset = new(spot.X, spot.Y) };
        Look = () => IsLit ? Icons.LitNiche : Icons.DarkNiche;
        Children =
        [
            new Image(honour.Trophy.Icon) { Place = inside, ShownIf = () => IsLit },
            new Image(honour.Trophy.Icon) { Place = inside, Tint = 0x1E120E, Opacity = 0.5f, ShownIf = () => !IsLit },
            new Text(() => Texts.HonourFor(honour.rank), Styles.Badge) { Place = Bottom(0.02f * side, 0.74f * side), Align = Align.Centre },
            new Image(Skins.Badge)
            {
                Place = TopRight(0.1f * side, 0.08f * side, 46, 36),
                ShownIf = () => IsLit && Count > 1,
                Children = [new Text(() => $"x{Count}", Styles.Mark) { Place = Centre(0, 1, 40), Align = Align.Centre }],
            },
        ];
    }

    public HonorData Honour { get; }
    public int Tier { get; }

    /// <summary>Whether the trophy has just been won and is dark for a moment longer.</summary>
    public bool IsCovered { get; set; }

    private int Count => HonorManager.GetHonorUnlockCount(Honour.id);
    private bool IsLit => Count > 0 && !IsCovered;

    public void LightUp()
    {
        IsCovered = false;
        AudioManager.Instance.Star();
        this.Tween(LightSeconds, share => Node.Scale = 1 + 0.16f * Ease.Bump(share));
        this.Sparkle(reach: 130, count: 12);
    }
}
