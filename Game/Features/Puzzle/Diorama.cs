namespace Game;

/// <summary>
/// The scene of a chapter on a music box. What is missing stands there as a piece of cardboard; a card that is found makes it real and lights a lamp on
/// the box. With the last one the box is wound up, and everything on it comes alive.
/// </summary>
public sealed class Diorama : Component
{
    public const float Radius = 3.3f;

    private const float SwingSeconds = 16, SwingDegrees = 12, PopSeconds = 0.45f;

    private static readonly Spray[] Confetti = [.. ((Colour[])[0xE2483C, 0xFFC93C, 0x4CC3EE]).Select(colour =>
        new Spray(new(mesh => mesh.Box(Vector3.Zero, new(0.12f, 0.02f, 0.08f), colour, 0.005f)), 26, 2.6f) { Speed = new(0, 3.4f, 0), Spread = 2.2f })];

    private readonly Node plate, key;
    private readonly (Node Real, Node Flat)[] parts;
    private readonly (Node On, Node Off)[] lamps;
    private float time;
    private bool isAlive;

    /// <param name="found">Which of its cards are there.</param>
    public Diorama(AlbumChapter chapter, Func<int, bool> found)
    {
        parts = [.. chapter.Cards.Select(card => (Place(card, card.Build()), Place(card, card.BuildFlat())))];
        lamps = [.. chapter.Cards.Select((_, i) => (Lamp(Furniture.AlbumLampOn, i), Lamp(Furniture.AlbumLampOff, i)))];
        Children =
        [
            new Model(Furniture.AlbumStand(chapter.Accent)),
            key = new Model(Furniture.AlbumKey) { At = new(-Radius - 0.1f, 0.5f, 0), Yaw = -90 },
            .. lamps.SelectMany(lamp => (Node[])[lamp.On, lamp.Off]),
            plate = new Node { At = new(0, Furniture.AlbumStandHeight, 0),
                Children = [new Model(chapter.Ground), .. parts.SelectMany(part => (Node[])[part.Real, part.Flat])] },
        ];
        for (int i = 0; i < parts.Length; i++) Set(i, found(i));
        Wind();

        Node Lamp(Shape shape, int i)
        {
            float angle = 13 * ((chapter.Cards.Length - 1) / 2f - i);
            return new Model(shape) { At = Vector3.Transform(new(0, 0.52f, Radius + 0.06f), Turns.FromYaw(angle)), Yaw = angle };
        }
    }

    /// <summary>Degrees by which the player has turned it.</summary>
    public float Turned { get; set; }

    /// <summary>A card has been found: the cardboard pops up into the real thing.</summary>
    public void Light(int card)
    {
        Set(card, true);
        this.Tween(PopSeconds, share => parts[card].Real.Scale = share, Ease.OutBack);
        Wind();
        if (isAlive) Delay(PopSeconds, Celebrate);
    }

    protected override void OnUpdate()
    {
        time += Delta;
        plate.Yaw = Turned + SwingDegrees * MathF.Sin(time / SwingSeconds * MathF.Tau);
        if (isAlive) key.Turn = Turns.FromYaw(-90) * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, time);
    }

    private void Celebrate()
    {
        for (int i = 0; i < Confetti.Length; i++)
            Stage.Drawables.Particles.Emit(Confetti[i], Vector3.Transform(new(Radius * (i - 1) * 0.6f, 2.6f, 0), Node.World));
    }

    private void Wind()
    {
        isAlive = parts.All(part => part.Real.Active);
        foreach (var clockwork in plate.FindAll<Clockwork>()) clockwork.IsWound = isAlive;
    }

    private void Set(int card, bool isFound)
    {
        (parts[card].Real.Active, parts[card].Flat.Active) = (isFound, !isFound);
        (lamps[card].On.Active, lamps[card].Off.Active) = (isFound, !isFound);
    }

    private static Node Place(AlbumCard card, Node thing)
    {
        thing.At = card.At;
        return thing;
    }
}
