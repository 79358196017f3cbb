namespace Game;

/// <summary>A disc of the slot machine. One sees no more of it than the symbol on top and a little of its neighbours.</summary>
public sealed class LotteryDisc : Widget
{
    public const float Width = 172, Height = 186;

    private const float Radius = 158, Side = 108, DiscSide = 2 * Radius + Side + 76;

    private readonly Widget wheel;
    private readonly Widget[] symbols, curtains;
    private int shown;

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
    public int Start
    {
        init
        {
            shown = value;
            wheel.Angle = AngleOf(value);
        }
    }

    /// <summary>Turns several times and comes to rest with a symbol on top. Then its neighbours go dark.</summary>
    public Wait Spin(int symbol, float seconds)
    {
        shown = symbol;
        wheel.Angle %= 360;
        foreach (var curtain in curtains)
        {
            curtain.Opacity = 0;
            curtain.FadeTo(1, 0.4f, delay: seconds);
        }
        int turns = (int)seconds + 2;
        return wheel.TurnTo(360 * turns + AngleOf(symbol), seconds, Roll);
    }

    /// <summary>What is on top has won and hops.</summary>
    public void Cheer()
    {
        var winner = symbols[shown];
        winner.Tween(0.5f, share => winner.Node.Scale = 1 + 0.3f * Ease.Bump(share));
    }

    /// <summary>The part of a turn that is done at a share of its time: the disc gathers speed first, and in the end symbol after symbol creeps past.</summary>
    private static float Roll(float time)
    {
        const float Gathers = 0.12f, Slows = 1 - Gathers, Fastest = 1 / (Gathers / 2 + Slows / 3);
        if (time < Gathers) return Fastest * time * time / (2 * Gathers);
        float left = (1 - time) / Slows;
        return 1 - Fastest * Slows / 3 * left * left * left;
    }

    private float AngleOf(int symbol) => 360f / symbols.Length * symbol;

    private static Image Symbol(Picture symbol, float degrees)
    {
        float angle = float.DegreesToRadians(degrees);
        return new(symbol) { Place = Centre(MathF.Sin(angle) * Radius, MathF.Cos(angle) * Radius, Side, Side), Angle = -degrees, IsGhost = true };
    }
}
