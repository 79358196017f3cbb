namespace Game;

/// <summary>The wheel of fortune: the rose window of the church, with a prize in each of its panes. It turns below a golden pointer.</summary>
public sealed class RoseWindow : Widget
{
    private const float Side = 580, PrizeAt = 186;

    private readonly Widget wheel;
    private readonly int count;
    private readonly Widget[] panes;

    public RoseWindow(params ResData[] prizes)
    {
        count = prizes.Length;
        panes = [.. prizes.Select(Pane)];
        OwnSize = new(Side, Side);
        Children =
        [
            new Image(Icons.WheelRim) { Place = Fill() },
            wheel = new Widget { Place = Fill(40), Children = [new Image(Icons.Panes) { Place = Fill() }, .. panes] },
            new Image(Icons.WheelHub) { Place = Centre(0, 0, 118, 118), IsGhost = true },
            new Image(Icons.WheelPointer) { Place = Top(-34, 96, 96), IsGhost = true },
        ];
    }

    /// <summary>Told which pane the player points at.</summary>
    public Action<int>? Pointed { get; init; }

    /// <summary>Turns several times and comes to rest with a prize below the pointer.</summary>
    public Wait Spin(int prize, float seconds = 4)
    {
        wheel.Angle %= 360;
        return wheel.TurnTo(360 * 5 + 360f / count * prize, seconds, Ease.OutCircle);
    }

    /// <summary>A prize has been won and hops.</summary>
    public void Cheer(int prize) => panes[prize].Tween(0.4f, share => panes[prize].Node.Scale = 1 + 0.5f * Ease.Bump(share));

    private Widget Pane(ResData prize, int index)
    {
        float degrees = 360f / count * index, angle = float.DegreesToRadians(degrees);
        return new Button(null)
        {
            Place = Centre(MathF.Sin(angle) * PrizeAt, MathF.Cos(angle) * PrizeAt, 110, 110),
            Angle = -degrees,
            Clicked = () => Pointed?.Invoke(index),
            Children =
            [
                new BrixImage(prize) { Place = Centre(0, 8, 76, 76) },
                new Text(() => Texts.Amount(prize.eType, prize.GetCurrency()), Styles.Amount) { Place = Bottom(-6, 100) },
            ],
        };
    }
}
