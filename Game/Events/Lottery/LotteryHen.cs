namespace Game;

/// <summary>The hen that has been sitting on the slot machine for years. When the player wins she lays a golden egg.</summary>
public sealed class LotteryHen : Component
{
    private const float LaySeconds = 0.5f, EggSeconds = 0.35f;

    private static readonly Colour Feathers = 0xFFF9EF, Comb = 0xE2483C, Beak = 0xF5A623, Straw = 0xF0C45C;

    public static readonly Shape Body = new(mesh =>
        {
            mesh.Put(new(0, 0.52f, -0.04f), () => mesh.Ball(Vector3.Zero, 0.56f, Feathers, 0.86f, 18), size: new(1, 1, 1.1f));
            mesh.Put(new(0, 0.96f, 0.14f), () => mesh.Ball(Vector3.Zero, 0.34f, Feathers, 1.16f, 16));
            for (int i = 0; i < 3; i++) mesh.Ball(new(0, 1.34f - 0.03f * i * i, 0.24f - 0.13f * i), 0.1f, Comb, 1.2f, 9);
            mesh.Put(new(0, 0.98f, 0.46f), () => mesh.Lathe(Vector3.Zero, [(0.1f, 0), (0, 0.2f)], Beak, 8), pitch: 90);
            mesh.Ball(new(0, 0.84f, 0.48f), 0.08f, Comb, 1.4f, 8);
            for (int i = -1; i <= 1; i++) mesh.Put(new(0.12f * i, 0.72f, -0.6f), () => mesh.Ball(Vector3.Zero, 0.16f, Feathers.Lighter(0.95f), 2, 9),
                pitch: -36, roll: -24 * i);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.16f, 1.05f, 0.41f), 0.05f, Palette.Ink, 1.2f, 8);
                mesh.Ball(new(side * 0.24f, 0.93f, 0.36f), 0.06f, 0xF9B4AC, 0.8f, 8);
            }
        });

    private static readonly Shape
        Wing = new(mesh => mesh.Put(new(0, -0.1f, 0), () => mesh.Ball(Vector3.Zero, 0.3f, Feathers.Lighter(0.94f), 0.9f, 10), size: new(0.4f, 1, 1.3f))),
        Nest = new(mesh =>
        {
            for (int i = 0; i < 18; i++) mesh.Put(new(0, 0.12f, 0), () =>
                mesh.Put(new(0, 0.05f * (i % 3), 0.66f),
                    () => mesh.Box(new(0, -0.06f, 0), new(0.5f, 0.12f, 0.14f), Straw.Lighter(i % 2 == 0 ? 1 : 0.9f), 0.03f), roll: 22 * (i % 3 - 1),
                    yaw: 12), yaw: 20 * i);
            mesh.Lathe(Vector3.Zero, [(0.7f, 0), (0.76f, 0.16f), (0.5f, 0.2f)], Straw.Lighter(0.84f), 18);
        }),
        Egg = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.17f, 0.03f), (0.26f, 0.14f), (0.28f, 0.27f), (0.23f, 0.44f), (0.13f, 0.57f), (0, 0.62f)],
                new Colour(0xFF, 0xD2, 0x4A).Shining, 18);
            mesh.Put(new(-0.1f, 0.36f, 0.2f), () => mesh.Ball(Vector3.Zero, 0.06f, Colour.White, 1.6f, 7), roll: 20);
        });

    private readonly Node hen, egg;
    private readonly Node[] wings;
    private float excitement;

    public LotteryHen()
    {
        wings = [.. ((int[])[-1, 1]).Select(side => (Node)new Model(Wing) { At = new(side * 0.52f, 0.66f, -0.04f) })];
        Children =
        [
            new Model(Nest),
            hen = new Node { At = new(0, 0.1f, 0), Children = [new Model(Body), .. wings] },
            egg = new Node { At = new(0.78f, 0.06f, 0.62f), Scale = 0, Children = [new Model(Egg) { Yaw = 10 }] },
        ];
    }

    /// <summary>The hen jumps up, and there the egg lies.</summary>
    public void Lay()
    {
        this.Tween(LaySeconds, share => excitement = Ease.Bump(share));
        this.Tween(EggSeconds, share => egg.Scale = 1.15f * share, Ease.OutBack, LaySeconds / 2);
    }

    /// <summary>The egg has been cashed in.</summary>
    public void Settle() => egg.Scale = 0;

    protected override void OnUpdate()
    {
        float now = (float)(Stage.Clock.Real.Now % 1000);
        hen.At = new(0, 0.1f + 0.03f * MathF.Sin(now * 2.4f) + 0.5f * excitement, 0);
        hen.Turn = Turns.FromYaw(10 * MathF.Sin(now * 0.9f));
        for (int i = 0; i < wings.Length; i++)
            wings[i].Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, (i * 2 - 1) * (0.12f + excitement * (1.1f + 0.5f * MathF.Sin(now * 40))));
    }
}
