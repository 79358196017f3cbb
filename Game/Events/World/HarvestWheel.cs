namespace Game;

/// <summary>
/// What the player can buy for the fair: a wheel that is seen from everywhere. Until then it stands there as a present, wrapped in cloth.
/// It looks ahead.
/// </summary>
public sealed class HarvestWheel : Component, ITappable
{
    public const int Cabins = 8;

    private const float Radius = 4.5f, Hub = 5.7f, RoundSeconds = 40, FallSeconds = 0.8f;

    private static readonly Colour Bulb = new Colour(0xFF, 0xDF, 0x8E).Shining;

    // It is seen from afar, and sinks slowly for as long as the wheel is admired.
    private static readonly Spray[] Confetti = [.. ((Colour[])[0xFFC93C, 0xE2574C, 0x4CC3EE, 0xFFFFFF]).Select(static colour =>
        new Spray(new Shape(mesh => mesh.Box(Vector3.Zero, new(0.36f, 0.02f, 0.24f), colour, 0)), 12, 3)
        {
            Speed = new(0, 4, 0), Spread = 3, Radius = 1, Gravity = 3.4f, LastSize = 0.8f,
        })];

    private static readonly Shape
        Stand = new(static mesh =>
        {
            mesh.Lathe(new(0, -0.1f, 0), [(3.6f, 0), (3.5f, 0.2f), (0, 0.21f)], Palette.Marble, 24);
            mesh.Lathe(new(0, 0.02f, 0), [(3.62f, 0), (3.66f, 0.05f), (3.58f, 0.1f)], Palette.Gold, 24);
            for (int i = 0; i < 20; i++) mesh.Ball(new(3.4f * MathF.Cos(i * 0.314f), 0.14f, 3.4f * MathF.Sin(i * 0.314f)), 0.1f, Bulb, 1, 6);
            foreach (int z in (int[])[-1, 1])
            {
                foreach (int x in (int[])[-1, 1])
                    mesh.Put(new(x * 1.15f, 0, z * 0.9f), () => mesh.Box(new(0, 0, 0), new(0.26f, Hub + 0.35f, 0.26f), Palette.Cloth, 0.06f), roll: x * 11.4f);
                mesh.Box(new(0, 2, z * 0.9f), new(1.7f, 0.2f, 0.18f), Palette.Red, 0.04f);
            }
            mesh.Put(new(0, Hub, -1.05f), () => mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.3f, 2.1f), (0, 2.1f)], Palette.Gold, 12), pitch: 90);
            mesh.Box(new(0, 0.1f, 2.5f), new(1.6f, 0.2f, 1.2f), Palette.Red, 0.04f); // one gets in here
        }),
        Rim = new(static mesh =>
        {
            foreach (int z in (int[])[-1, 1])
            {
                mesh.Put(new(0, 0, z * 0.55f), () =>
                {
                    mesh.Lathe(Vector3.Zero, [(Radius - 0.14f, -0.07f), (Radius + 0.03f, -0.07f), (Radius + 0.03f, 0.07f), (Radius - 0.14f, 0.07f),
                        (Radius - 0.14f, -0.07f)], Palette.Red, 32);
                    mesh.Lathe(Vector3.Zero, [(2.2f, -0.05f), (2.32f, -0.05f), (2.32f, 0.05f), (2.2f, 0.05f), (2.2f, -0.05f)], Palette.Gold, 24);
                }, pitch: 90);
                for (int i = 0; i < 4 * Cabins; i++)
                    mesh.Put(new(0, 0, z * 0.55f), () =>
                    {
                        mesh.Ball(new(0, Radius + 0.06f, z * 0.08f), 0.12f, Bulb, 1, 7);
                        if (i % 4 != 0) return;
                        mesh.Box(new(0, 0.2f, 0), new(0.12f, Radius - 0.24f, 0.1f), Palette.Cloth, 0.03f);
                        foreach (float far in (float[])[1.4f, 2.9f, 3.7f]) mesh.Ball(new(0, far, z * 0.09f), 0.1f, Bulb, 1, 7);
                    }, roll: 90f / Cabins * i);
            }
            for (int i = 0; i < Cabins; i++)
                mesh.Put(Vector3.Zero, () => mesh.Box(new(0, Radius - 0.1f, 0), new(0.1f, 0.1f, 1.2f), Palette.Gold, 0.02f), roll: 360f / Cabins * i);
            mesh.Put(new(0, 0, 0.98f), () => mesh.Star(Vector3.Zero, 0.9f, Bulb));
        }),
        Cover = new(static mesh =>
        {
            var cloth = (Colour)0xE9DFC8;
            mesh.Lathe(new(0, -0.1f, 0), [(3.6f, 0), (3.5f, 0.2f), (0, 0.21f)], 0xCFC8B8, 24);
            // At night the wheel's own bulbs shine through the cloth. What lights it lies hidden in its foot.
            for (int i = -3; i <= 3; i++) mesh.Lathe(new(0.9f * i, -0.08f, 1), [(0.7f, 0), (0, 0.01f)], Bulb, 3);
            mesh.Put(new(0, 4.6f, 0), () => mesh.Stripes(Vector3.Zero,
                [(0, -0.75f), (3.4f, -0.7f), (4.1f, -0.3f), (4.1f, 0.3f), (3.4f, 0.7f), (0, 0.75f)], 24, cloth, cloth.Lighter(0.93f)), pitch: 90);
            foreach (int side in (int[])[-1, 1])
                for (int i = 0; i < 4; i++)
                    mesh.Put(new(side * (1 + 0.7f * i), -0.05f, 0), () =>
                        mesh.Lathe(Vector3.Zero, [(0.75f, 0), (0.4f, 1.2f), (0, 2.2f)], cloth.Lighter(i % 2 == 0 ? 0.95f : 1), 8), size: new(1, 1, 0.9f));
        }),
        Bow = new(static mesh =>
        {
            mesh.Put(new(0, 4.6f, 0), () =>
            {
                foreach (float yaw in (float[])[0, 90])
                    mesh.Put(Vector3.Zero, () => mesh.Box(new(0, -0.8f, 0), new(0.6f, 1.6f, 8.3f), Palette.Red, 0.08f), yaw: yaw);
            }, pitch: 90);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.95f, 5.1f, 1), () => mesh.Ball(Vector3.Zero, 0.95f, Palette.Red.Lighter(1.12f), 0.62f, 14), roll: side * 26,
                    size: new(1, 1, 0.42f));
                mesh.Put(new(side * 0.55f, 3.1f, 0.95f), () => mesh.Box(Vector3.Zero, new(0.56f, 1.6f, 0.12f), Palette.Red, 0.05f), roll: side * 16);
            }
            mesh.Ball(new(0, 4.75f, 1.2f), 0.45f, Palette.Red.Lighter(1.2f), 1, 12);
        });

    private static readonly Shape[] Baskets = [.. Enumerable.Range(0, Cabins).Select(i => new Shape(mesh =>
    {
        // A pumpkin, an apple or another round thing to sit in, under a small roof.
        var colour = i < Goods.All.Length ? Goods.All[i].Colour : Palette.Gold;
        for (int rib = 0; rib < 9; rib++)
            mesh.Put(new(0, -1.2f, 0), () => mesh.Ball(new(0, 0, 0.3f), 0.42f, colour.Lighter(rib % 2 == 0 ? 1.08f : 0.96f), 0.92f, 8), yaw: 40 * rib);
        mesh.Lathe(new(0, -0.92f, 0), [(0.7f, 0), (0.74f, 0.06f), (0.6f, 0.08f), (0.56f, 0)], Palette.Cloth, 16);
        mesh.Lathe(new(0, -0.9f, 0), [(0.6f, 0), (0, 0.01f)], Palette.Wood, 16);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.56f, -0.9f, 0), new(0.06f, 1.16f, 0.06f), Palette.Gold, 0.01f);
        mesh.Stripes(new(0, 0.2f, 0), [(0.72f, 0), (0.42f, 0.2f), (0, 0.34f)], 12, colour, Palette.Cloth);
    }))];

    private readonly Node locked, unlocked;
    private readonly Model rim;

    public HarvestWheel()
    {
        Node.Attach(new Collider(new(7, 9, 3)));
        Seats = [.. Baskets.Select((basket, i) => new Node { Children = i % 3 == 1 ? [new Model(basket)] : [new Model(basket), Guest(i)] })];
        Children =
        [
            locked = new Node { Children = [new Scenery(Cover), new Scenery(Bow)] },
            unlocked = new Node { Active = false, Children = [new Scenery(Stand), rim = new Model(Rim) { At = new(0, Hub, 0) }, .. Seats] },
        ];
    }

    /// <summary>The wheel as a wrapped present, which it is until the player buys it.</summary>
    public static Picture Portrait { get; } = new Likeness(static () => Still.Of(new Node { Children = [new Model(Cover), new Model(Bow)] }))
    {
        Yaw = 25,
        Pitch = 12,
    };

    /// <summary>Cabins that stay upright. A guest who rides stands 1.3 below and is a little smaller than on the ground.</summary>
    public IReadOnlyList<Node> Seats { get; }

    public bool IsUnlocked { set => (locked.Active, unlocked.Active) = (!value, value); }

    /// <summary>The ribbon falls, the cloth slides off, and everybody cheers.</summary>
    public async Routine Unveil()
    {
        var (cover, bow) = (new Model(Cover), new Model(Bow));
        locked.Active = false;
        Node.Add([cover, bow]);
        await bow.Tween(FallSeconds, share => (bow.At, bow.Opacity) = (new(0, -5 * share * share, 2 * share), 1 - MathF.Pow(share, 6)), Ease.Linear);
        AudioManager.Instance.Unlock();
        unlocked.Active = true;
        await cover.Tween(FallSeconds, share => cover.At = new(0, -9 * share * share, 0), Ease.Linear);
        bow.Destroy();
        cover.Destroy();
        AudioManager.Instance.Applause(Position);
        foreach (var seat in Seats)
            foreach (var paper in Confetti) Stage.Drawables.Particles.Emit(paper, seat.Position);
    }

    /// <summary>Somebody from the town who waves to those below.</summary>
    private static Figure Guest(int number) => new(Motions.Find("Talk3"))
    {
        Limbs = Bodies.Find(CharacterType.Civilian, number, family: number).Dress(Outfit.Everyday),
        At = new(0, -1.3f, 0),
        Node = { Scale = 0.66f },
    };

    /// <summary>The wheel as it stands in a panel, where nobody rides.</summary>
    public static Showcase Show() => new(new Node
    {
        Children =
        [
            new Model(Stand), new Model(Rim) { At = new(0, Hub, 0) },
            .. Baskets.Select(static (basket, i) => new Model(basket) { At = SeatAt(i * MathF.Tau / Cabins) }),
        ],
    }, height: 5, size: 6);

    public bool Tap()
    {
        UIManager.Open<IAPBuildPanel>();
        return true;
    }

    protected override void OnUpdate()
    {
        float round = (float)(Stage.Clock.World.Now / RoundSeconds % 1) * MathF.Tau;
        rim.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, round);
        for (int i = 0; i < Cabins; i++) Seats[i].At = SeatAt(round + i * MathF.Tau / Cabins);
    }

    private static Vector3 SeatAt(float angle) => new(-(Radius - 0.05f) * MathF.Sin(angle), Hub + (Radius - 0.05f) * MathF.Cos(angle), 0);
}
