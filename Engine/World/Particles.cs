using System.Numerics;

namespace Engine;

/// <summary>One kind of particle: what it is, how many there are in a burst and how they fly.</summary>
public sealed record Spray(Shape Shape, int Count, float Seconds)
{
    /// <summary>The way all of them go, in units a second.</summary>
    public Vector3 Speed { get; init; }

    /// <summary>How far each strays from that, in units a second.</summary>
    public float Spread { get; init; }

    /// <summary>How far from the middle they begin.</summary>
    public float Radius { get; init; }

    public float Gravity { get; init; }
    public float FirstSize { get; init; } = 1;
    public float LastSize { get; init; } = 1;
}

/// <summary>Small things that fly for a moment. They are for the eye alone and stay in the world where they were thrown.</summary>
public sealed class Particles
{
    private const int Most = 1000;
    private const float Airy = 0.99f; // what is not quite whole casts no shadow

    private readonly Dictionary<Spray, Queue<Particle>> flying = [];
    private readonly Random random = new(1); // not the game's, which must not depend on looks

    public void Emit(Spray spray, Vector3 at, float scale = 1) => Emit(spray, at, Quaternion.Identity, scale);

    public void Emit(Spray spray, Vector3 at, Quaternion turn, float scale = 1)
    {
        if (!flying.TryGetValue(spray, out var particles)) flying[spray] = particles = new Queue<Particle>();
        double now = Stage.Current.Clock.World.Now;
        while (particles.TryPeek(out var oldest) && (now - oldest.Born > spray.Seconds || particles.Count + spray.Count > Most)) particles.Dequeue();
        for (int i = 0; i < spray.Count; i++)
            particles.Enqueue(new Particle(now, at + Anywhere() * spray.Radius * scale,
                Vector3.Transform(spray.Speed + Anywhere() * spray.Spread, turn) * scale,
                scale * (0.7f + 0.6f * random.NextSingle()), random.NextSingle() * 360));
    }

    /// <summary>Calls <paramref name="show"/> with the shape, place and opacity of everything that still flies.</summary>
    public void Show(double now, Action<Shape, Matrix4x4, float> show)
    {
        foreach (var (spray, particles) in flying)
            foreach (var particle in particles)
            {
                float age = (float)(now - particle.Born), share = age / spray.Seconds;
                if (share is < 0 or >= 1) continue;
                var at = particle.At + particle.Speed * age * (1 - share / 2) - new Vector3(0, spray.Gravity * age * age / 2, 0);
                float size = particle.Size * float.Lerp(spray.FirstSize, spray.LastSize, Ease.Out(share));
                var turn = Matrix4x4.CreateFromQuaternion(Turns.FromYaw(particle.Yaw + 90 * age));
                show(spray.Shape, Matrix4x4.CreateScale(size) * turn * Matrix4x4.CreateTranslation(at), MathF.Min(Airy, 2.5f * (1 - share)));
            }
    }

    private Vector3 Anywhere() => new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) * 2 - Vector3.One;

    private readonly record struct Particle(double Born, Vector3 At, Vector3 Speed, float Size, float Yaw);
}
