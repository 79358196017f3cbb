namespace Game;

/// <summary>One kind of burst. Its pieces fly from where it went off and stay there, wherever the next one goes off.</summary>
public sealed class ParticleTemplate(Shape shape, int emitCount) : Component
{
    private const int Most = 1000;

    // Only for the eye, so it draws no luck from the game.
    private readonly Random random = new(1);

    private readonly List<Piece> flying = [], spare = [];

    /// <summary>How long a piece flies.</summary>
    public float Lasts { get; init; } = 1;

    /// <summary>Units a second, upwards and to all sides.</summary>
    public float Rise { get; init; } = 3;

    /// <inheritdoc cref="Rise"/>
    public float Spread { get; init; } = 1;

    /// <summary>How fast the pieces are drawn back to the ground.</summary>
    public float Weight { get; init; } = 5;

    /// <summary>Sets off one burst.</summary>
    public void Emit(Vector3 position, Quaternion? rotation = null, float scale = 1)
    {
        for (int i = 0; i < emitCount && flying.Count < Most; i++)
        {
            var piece = spare.Count > 0 ? spare[^1] : new Piece(Node.Add(new Model(shape)));
            spare.Remove(piece);
            flying.Add(piece);
            float angle = random.NextSingle() * MathF.Tau, way = Spread * MathF.Sqrt(random.NextSingle());
            var speed = new Vector3(MathF.Cos(angle) * way, Rise * (0.6f + 0.4f * random.NextSingle()), MathF.Sin(angle) * way) * scale;
            piece.Fly(position, Vector3.Transform(speed, rotation ?? Quaternion.Identity), scale);
        }
    }

    protected override void OnUpdate()
    {
        for (int i = flying.Count - 1; i >= 0; i--)
        {
            if (flying[i].Move(Delta, Lasts, Weight)) continue;
            spare.Add(flying[i]);
            flying.RemoveAt(i);
        }
    }

    private sealed class Piece(Model model)
    {
        private Vector3 speed;
        private float scale, age;

        public void Fly(Vector3 from, Vector3 initialSpeed, float initialScale)
        {
            (speed, scale, age) = (initialSpeed, initialScale, 0);
            model.Position = from;
            model.Yaw = 57 * initialSpeed.X;
            model.Node.Scale = initialScale;
            model.Active = true;
        }

        /// <summary>False when it has flown long enough.</summary>
        public bool Move(float seconds, float lasts, float weight)
        {
            age += seconds;
            speed.Y -= weight * scale * seconds;
            model.Position += speed * seconds;
            model.Node.Scale = scale * MathF.Sqrt(MathF.Max(0, 1 - age / lasts));
            return model.Active = age < lasts;
        }
    }
}
