namespace Game;

/// <summary>A disc of the slot machine. One sees no more of it than the symbol on top and a little of its neighbours.</summary>
public sealed class LotteryDisc : Widget
{
    public const float Width = 172, Height = 186;

    private const float Radius = 158, Side = 108, DiscSide = 2 * Radius + Side + 76;
    private const int Turns = 5;

    private readonly Widget wheel;
    private readonly Widget[] symbols, curtains;

    public LotteryDisc(Picture[] symbols)
    {
        OwnSize = new(Width, Height);
        this.symbols = [.. symbols.Select((symbol, i) => Symbol(symbol, 360f / symbols.Length * i))];
        curtains = [.. ((Place[])[Left(0, 30, Height), Right(0, 30, Height)]).Select(place =>
            new Image(Skins.Dimmed) { Place = place, IsGhost = true, Opacity = 0 })];
        Children =
        [
            new Image(Skins.MachineWindow) { Place = Fill(-7) },
            new Widget
            {
                Place = Fill(),
                Clips = true,
                Children =
                [
                    wheel = new Widget
                    {
                        Place = Centre(0, -Radius, DiscSide, DiscSide),
                        Children = [new Image(Icons.MillWheel) { Place = Fill() }, .. this.symbols],
                    },
                    new Image(Skins.WindowFoot) { Place = Foot(0, 40), IsGhost = true },
                    .. curtains,
                ],
            },
        ];
    }

    /// <summary>Which symbol is on top before the first draw.</summary>
    public int Start { init => wheel.Angle = 360f / symbols.Length * value; }

    /// <summary>Turns several times and comes to rest with a symbol on top. Then its neighbours go dark.</summary>
    public Wait Spin(int symbol, float seconds)
    {
        wheel.Angle %= 360;
        foreach (var curtain in curtains)
        {
            curtain.Opacity = 0;
            curtain.FadeTo(1, 0.4f, delay: seconds);
        }
        return wheel.TurnTo(360 * Turns + 360f / symbols.Length * symbol, seconds, Ease.OutCircle);
    }

    /// <summary>It is part of a win and hops.</summary>
    public void Cheer(int symbol) => symbols[symbol].Tween(0.5f, share => symbols[symbol].Node.Scale = 1 + 0.3f * Ease.Bump(share));

    private static Image Symbol(Picture symbol, float degrees)
    {
        float angle = float.DegreesToRadians(degrees);
        return new(symbol) { Place = Centre(MathF.Sin(angle) * Radius, MathF.Cos(angle) * Radius, Side, Side), Angle = -degrees, IsGhost = true };
    }
}
