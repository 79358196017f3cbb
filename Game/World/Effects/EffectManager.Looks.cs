namespace Game;

// What the effects are made of.
public sealed partial class EffectManager
{
    private static readonly Shape
        Note = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.16f, 0.012f, 0.09f), 0x5FB65A, 0.004f);
            mesh.Box(new(0, 0.01f, 0), new(0.1f, 0.006f, 0.05f), 0x8FD67F, 0.002f);
        }),
        Coin = new(mesh => mesh.Lathe(Vector3.Zero, [(0, 0), (0.06f, 0), (0.06f, 0.02f), (0, 0.02f)], Palette.Gold, 10)),
        Spark = new(mesh => mesh.Ball(Vector3.Zero, 0.07f, 0xFFE28A, 1, 6)),
        Puff = new(mesh => mesh.Ball(Vector3.Zero, 0.26f, 0xF1EBE0, 0.9f, 9)),
        Dust = new(mesh => mesh.Ball(Vector3.Zero, 0.2f, 0xC9B48E, 0.9f, 9)),
        Print = new(mesh =>
        {
            mesh.Box(new(0, 0.005f, 0.04f), new(0.11f, 0.01f, 0.16f), 0xF4F8FF, 0.004f);
            mesh.Box(new(0, 0.005f, -0.09f), new(0.09f, 0.01f, 0.07f), 0xF4F8FF, 0.004f);
        });

    private static readonly Spray
        buildLevelUp = new(Spark, 28, 1.4f) { Speed = new(0, 5, 0), Spread = 3, Gravity = 6, LastSize = 0.2f },
        buildMoney = new(Note, 6, 1) { Speed = new(0, 0.8f, 0), Spread = 0.3f, Gravity = 1.2f },
        buildCoin = new(Coin, 6, 1) { Speed = new(0, 0.8f, 0), Spread = 0.3f, Gravity = 1.2f },
        smoke = new(Puff, 10, 1) { Speed = new(0, 1, 0), Spread = 1.2f, FirstSize = 0.5f, LastSize = 1.4f },
        recycleSmoke = new(Dust, 8, 0.8f) { Speed = new(0, 0.8f, 0), Spread = 1, FirstSize = 0.4f, LastSize = 1.2f };

    /// <summary>The ring round somebody who has been cheered up; the caller takes it away again.</summary>
    public Halo CreateInspireBuff() => Node.Add(new Halo(Spark, count: 7, radius: 0.55f, height: 0.1f));

    /// <inheritdoc cref="CreateInspireBuff"/>
    public Halo CreateInspireBuff2() => Node.Add(new Halo(Spark, count: 5, radius: 0.4f, height: 1.7f));

    private static Node Sparkles() => new Halo(Spark, count: 8, radius: 0.5f, height: 0.8f);
    private static Node PrayerLight() => new Halo(Spark, count: 4, radius: 0.3f, height: 1.75f);
    private static Node Blessing() => new Halo(Spark, count: 9, radius: 0.45f, height: 1.6f);
    private static Node Footprint(int side) => new("Footprint") { Children = [new Model(Print) { At = new(side * 0.12f, 0, 0) }] };
}
