namespace Game;

/// <summary>What draws the carriages of the bright world. It wears the coachman's hat, since it is the coachman.</summary>
public static class WingedPony
{
    private const int Whole = 0, Trunk = 1, Head = 2, Legs = 3, LeftWing = 7, RightWing = 8, Tail = 9;

    private static readonly Colour Coat = 0xFDFAF4;

    /// <summary>Stands, nods off, goes over land, and flies.</summary>
    public static readonly Motion
        Idle = new("PonyIdle", 3.2f, Stand), Doze = new("PonyDoze", 7, NodOff), Walk = new("PonyWalk", 0.8f, Trot) { Stride = 1.6f },
        Fly = new("PonyFly", 0.9f, Soar);

    /// <summary>Every carriage has a pony with a mane of its own colour.</summary>
    public static Limb[] Limbs(Colour mane) =>
    [
        new(null),
        new(new Shape(mesh => Body(mesh, mane)), default, Whole),
        new(new Shape(mesh => HeadOf(mesh, mane)), new(0, 0.92f, 0.42f), Trunk),
        .. from z in (float[])[0.34f, -0.34f] from x in (float[])[-0.17f, 0.17f] select new Limb(Leg, new(x, 0.52f, z), Whole),
        new(Wing(-1), new(-0.22f, 0.98f, 0.12f), Trunk),
        new(Wing(1), new(0.22f, 0.98f, 0.12f), Trunk),
        new(new Shape(mesh =>
        {
            for (int i = 0; i < 5; i++)
                mesh.Ball(new(0, -0.02f - 0.12f * i, -0.07f * i + 0.012f * i * i), 0.09f + 0.025f * MathF.Sin(i * 0.8f),
                    i % 2 == 0 ? mane : mane.Lighter(1.1f), 1, 8);
        }), new(0, 0.86f, -0.58f), Trunk),
    ];

    private static readonly Shape Leg = new(mesh =>
    {
        mesh.Lathe(new(0, -0.52f, 0), [(0.1f, 0), (0.1f, 0.1f), (0.085f, 0.14f), (0.12f, 0.56f), (0, 0.6f)], Coat, 10);
        mesh.Lathe(new(0, -0.52f, 0), [(0.115f, 0), (0.105f, 0.11f), (0, 0.11f)], Palette.Gold, 10);
    });

    private static void Body(MeshBuilder mesh, Colour mane)
    {
        mesh.Put(new(0, 0.76f, 0), () => mesh.Ball(Vector3.Zero, 0.36f, Coat, 0.95f, 16), size: new(1, 1, 1.62f));
        mesh.Put(new(0, 0.86f, 0.4f), () => mesh.Lathe(Vector3.Zero, [(0.26f, -0.2f), (0.2f, 0.12f), (0.16f, 0.3f)], Coat, 12), pitch: 24);
        mesh.Put(new(0, 0.76f, 0.3f), () => mesh.Lathe(Vector3.Zero, [(0.355f, -0.04f), (0.37f, 0), (0.355f, 0.04f)], mane.Lighter(0.8f), 16),
            pitch: 78); // harness
        mesh.Put(new(0, 0.74f, -0.16f), () => mesh.Lathe(Vector3.Zero, [(0.365f, -0.03f), (0.38f, 0), (0.365f, 0.03f)], Palette.Gold, 16), pitch: 90);
        mesh.Ball(new(0, 0.62f, 0.62f), 0.07f, Palette.Gold, 1, 9); // a bell
    }

    private static void HeadOf(MeshBuilder mesh, Colour mane)
    {
        mesh.Ball(new(0, 0.33f, 0.12f), 0.27f, Coat, 0.95f, 16);
        mesh.Put(new(0, 0.22f, 0.34f), () => mesh.Ball(Vector3.Zero, 0.17f, 0xF9DCD6, 0.85f, 12), size: new(1, 1, 1.1f));
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 0.17f, 0.37f, 0.3f), 0.062f, 0x2B2230, 1.35f, 10);
            mesh.Ball(new(side * 0.19f, 0.41f, 0.345f), 0.022f, Colour.White, 1, 6);
            mesh.Ball(new(side * 0.2f, 0.24f, 0.28f), 0.05f, 0xF0A08C, 0.8f, 7);
            mesh.Ball(new(side * 0.06f, 0.24f, 0.515f), 0.018f, 0x8A5A50, 1, 5);
            mesh.Put(new(side * 0.17f, 0.5f, 0.04f), () => mesh.Lathe(Vector3.Zero, [(0.07f, 0), (0.06f, 0.1f), (0, 0.22f)], Coat, 8), roll: side * -18);
        }
        for (int i = 0; i < 6; i++)
            mesh.Ball(new(0, 0.6f - 0.12f * i, -0.08f - 0.05f * MathF.Sin(i * 0.7f)), 0.13f, i % 2 == 0 ? mane : mane.Lighter(1.1f), 1, 9);
        mesh.Ball(new(0.03f, 0.56f, 0.22f), 0.1f, mane, 0.9f, 9);
        mesh.Put(new(0.02f, 0.58f, 0.08f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.2f, 0), (0.2f, 0.025f), (0.13f, 0.03f), (0.14f, 0.24f), (0, 0.25f)], 0x3A3440, 14);
            mesh.Lathe(new(0, 0.035f, 0), [(0.138f, 0), (0.14f, 0.05f)], mane, 14);
        }, roll: -12, pitch: -10);
    }

    private static Shape Wing(int side) => new(mesh =>
    {
        for (int i = 0; i < 5; i++)
        {
            float length = 0.62f - 0.07f * i;
            mesh.Put(new(side * 0.04f, 0, -0.05f * i), () => mesh.Put(new(0, length, 0),
                () => mesh.Lathe(Vector3.Zero, [(0, -1), (0.7f, -0.7f), (1, 0), (0.7f, 0.7f), (0, 1)], i % 2 == 0 ? Colour.White : 0xDDEAF6, 9),
                size: new(0.045f, length, 0.13f)), roll: side * -(30 + 4 * i), pitch: -14 - 17 * i);
        }
    });

    private static void Stand(float share, Span<Joint> joints)
    {
        joints[Trunk].Shift.Y += 0.012f * Sine(2 * share);
        joints[Head].Turn += new Vector3(5 * Sine(share), 12 * Sine(share + 0.2f), 0);
        joints[Tail].Turn += new Vector3(0, 0, 16 * Sine(2 * share));
        Flap(joints, 26 + 4 * Sine(2 * share));
        joints[Legs].Turn.X -= 22 * MathF.Max(0, Sine(2 * share)); // it paws the ground
    }

    /// <summary>The head sinks, and starts up again before the hat falls off.</summary>
    private static void NodOff(float share, Span<Joint> joints)
    {
        float asleep = MathF.Min(1.25f * share, 1) - Math.Clamp(16 * (share - 0.86f), 0, 1);
        joints[Trunk].Shift.Y += 0.014f * Sine(2 * share) - 0.03f * asleep;
        joints[Head].Turn.X += 42 * asleep;
        joints[Tail].Turn.Z += 5 * Sine(share);
        Flap(joints, 8 + 3 * Sine(2 * share));
    }

    private static void Trot(float share, Span<Joint> joints)
    {
        joints[Trunk].Shift.Y += 0.05f * MathF.Abs(Sine(share));
        joints[Head].Turn.X += 6 * Sine(2 * share);
        for (int leg = 0; leg < 4; leg++) joints[Legs + leg].Turn.X += 32 * Sine(share + (leg is 0 or 3 ? 0 : 0.5f));
        joints[Tail].Turn.X += 22;
        Flap(joints, 20 + 6 * Sine(2 * share));
    }

    private static void Soar(float share, Span<Joint> joints)
    {
        joints[Whole].Shift.Y += 0.08f * Sine(share);
        for (int leg = 0; leg < 4; leg++) joints[Legs + leg].Turn.X += leg < 2 ? -48 + 6 * Sine(share) : 42;
        joints[Tail].Turn.X += 40;
        Flap(joints, -12 + 42 * Sine(share));
    }

    private static void Flap(Span<Joint> joints, float raised)
    {
        joints[LeftWing].Turn.Z -= raised;
        joints[RightWing].Turn.Z += raised;
    }

    private static float Sine(float turns) => MathF.Sin(turns * MathF.Tau);
}
