namespace Game;

/// <summary>What happens over the whole screen: gained things fly to their counters, presses leave a ring. Points are in pixels from the bottom left.</summary>
public sealed partial class UIEffect : SingleInstance<UIEffect>
{
    private readonly Random scatter = new(1); // of its own, so that what one sees never decides what one wins

    private readonly Widget sky;
    private readonly GameObjectPool sparks = new(static () => new Spark());

    public UIEffect() => Children = [sky = new Widget { Place = Fill(), IsGhost = true }];

    protected override Node Home => UIWindown.Instance;

    /// <summary>A ring where the player has pressed.</summary>
    public void ShowClickEffect(Vector2 pos) => Run(Spread(Icons.Ring, ToCanvas(pos), side: 70, seconds: 0.35f));

    /// <summary>The whole screen celebrates.</summary>
    public void ShowMoneyburst() => Burst(Icons.Of(ResourcesType.Money), sky.Size / 2, count: 40, reach: 750);

    public void ShowOmnipotentGachaCoinburst() => Burst(Icons.Of(ResourcesType.OmnipotentGachaCoin), sky.Size / 2, count: 40, reach: 750);

    /// <summary>Small stars fly out of a large one.</summary>
    public void ShowStarburst(Vector2 pos) => Burst(Icons.Star, ToCanvas(pos), count: 22, reach: 480);

    private void Burst(Picture picture, Vector2 from, int count, float reach)
    {
        for (int i = 0; i < count; i++) Run(Throw(picture, from, Ring(reach / 3, reach)));
    }

    private async Routine Throw(Picture picture, Vector2 from, Vector2 way)
    {
        const float Seconds = 1;
        var spark = Take(picture, from, side: 56);
        _ = spark.ScaleTo(1, 0.15f);
        _ = spark.SlideTo(from + way, Seconds);
        _ = spark.TurnTo(way.X, Seconds);
        await spark.FadeTo(0, 0.4f, delay: Seconds - 0.4f);
        Return(spark);
    }

    private async Routine Spread(Picture picture, Vector2 at, float side, float seconds)
    {
        var spark = Take(picture, at, side);
        _ = spark.ScaleTo(1, seconds);
        await spark.FadeTo(0, seconds, Ease.Linear);
        Return(spark);
    }

    private Spark Take(Picture picture, Vector2 at, float side)
    {
        var spark = sparks.GetGameObject(sky).Find<Spark>()!;
        spark.Appear(picture, at, side);
        return spark;
    }

    private void Return(Spark spark) => sparks.RemoveGameObject(spark);

    private Vector2 ToCanvas(Vector2 pixel) => pixel / Stage.Screen.Node.Scale;

    /// <summary>A random way from the middle of a ring to a point of it.</summary>
    private Vector2 Ring(float innerRadius, float outerRadius)
    {
        var (sin, cos) = MathF.SinCos(scatter.NextSingle() * MathF.Tau);
        return float.Lerp(innerRadius, outerRadius, scatter.NextSingle()) * new Vector2(cos, sin);
    }
}
