namespace Game;

/// <summary>The trophies of an event world, and how often each has been won.</summary>
/// <param name="Trophies">The lowest first. None where the event is still to come.</param>
public sealed record Honours(Func<Phrase> Name, Trophy[] Trophies, Func<Trophy, int> Won)
{
    /// <summary>Said where there are none yet.</summary>
    public Func<Phrase> Coming { get; init; } = () => "";
}

/// <summary>A wall with niches for up to five trophies, laid out like an altar: the best in the middle, below it the name of the event.</summary>
public sealed class HonourWall : Image
{
    private const float Height = 470, Empty = 150;

    // From the best to the lowest: the middle of its foot, and how large it is.
    private static readonly (float X, float Y, float Side)[] Spots = [(0, 172, 286), (-222, 192, 198), (222, 192, 198), (-222, 20, 166), (222, 20, 166)];

    private const float NextSeconds = 0.5f;

    private readonly Widget[] niches;
    private readonly Honours honours;
    private readonly List<Trophy> covered = [];

    public HonourWall(Honours honours, Func<Phrase> rank) : base(Skins.Wall)
    {
        this.honours = honours;
        bool isEmpty = honours.Trophies.Length == 0;
        Place = Wide(isEmpty ? Empty : Height);
        niches = [.. honours.Trophies.Select((trophy, i) => Niche(trophy, rank, Spots[honours.Trophies.Length - 1 - i]))];
        Children =
        [
            new Image(Skins.Plaque)
            {
                Place = isEmpty ? TopLeft(24, 22, 270, 56) : Bottom(66, 242, 72),
                Children = [new Text(honours.Name, Styles.OnGold) { Place = Fill(14, 2, 14, 6), Align = Align.Centre, Wraps = true }],
            },
            .. niches,
            .. isEmpty ? (Widget[])[
                new Text(honours.Coming, Styles.Plain) { Place = BottomLeft(28, 22, 470, 40), Align = Align.Left },
                new Image(new Likeness(new Shape(Furniture.Mouse)) { Yaw = -20 }) { Place = BottomRight(26, 14, 112, 112) }] : [],
        ];
    }

    /// <summary>Those that have just been won light up one after the other.</summary>
    public void Reveal(params Trophy[] won)
    {
        covered.AddRange(won);
        Run(LightUp(won));
    }

    private async Routine LightUp(Trophy[] won)
    {
        foreach (var trophy in won)
        {
            await RealSeconds(NextSeconds);
            Light(trophy);
        }
    }

    private void Light(Trophy trophy)
    {
        covered.Remove(trophy);
        var niche = niches[Array.IndexOf(honours.Trophies, trophy)];
        niche.Tween(NextSeconds, share => niche.Node.Scale = 1 + 0.16f * Ease.Bump(share));
        niche.Sparkle(reach: 130, count: 12);
    }

    private Image Niche(Trophy trophy, Func<Phrase> rank, (float X, float Y, float Side) spot)
    {
        bool isWon() => honours.Won(trophy) > 0 && !covered.Contains(trophy);
        float side = spot.Side;
        return new(Icons.DarkNiche)
        {
            Place = Bottom(spot.Y, side, side) with { Offset = new(spot.X, spot.Y) },
            Look = () => isWon() ? Icons.LitNiche : Icons.DarkNiche,
            Children =
            [
                new Image(trophy.Icon) { Place = Bottom(0.15f * side, 0.62f * side, 0.62f * side), ShownIf = isWon },
                new Image(trophy.Icon) { Place = Bottom(0.15f * side, 0.62f * side, 0.62f * side), Tint = 0x1E120E, Opacity = 0.5f, ShownIf = () => !isWon() },
                new Text(() => $"{rank()} {trophy.Rank}", Styles.Badge) { Place = Bottom(0.02f * side, 0.74f * side), Align = Align.Centre },
                new Image(Skins.Badge)
                {
                    Place = TopRight(0.1f * side, 0.08f * side, 46, 36),
                    ShownIf = () => isWon() && honours.Won(trophy) > 1,
                    Children = [new Text(() => $"x{honours.Won(trophy)}", Styles.Mark) { Place = Centre(0, 1, 40), Align = Align.Centre }],
                },
            ],
        };
    }
}
