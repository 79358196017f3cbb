namespace Game;

/// <summary>Somebody or something of the world, standing inside a panel. It stands far from the world and from all others that are shown so.</summary>
public class Showcase : Widget
{
    private const float TowardsUs = 145, Apart = 60, Spots = 500;

    // The camera looks down on the world. What is shown leans back, so that one sees its face and not the top of its head.
    private static readonly Quaternion Leaning = Quaternion.CreateFromAxisAngle(Vector3.Normalize(new(1, 0, 1)), 0.5f) * Turns.FromYaw(TowardsUs);

    private static int count;

    private readonly Node thing;

    /// <param name="thing">What is shown. Its feet stand at the origin.</param>
    /// <param name="height">How far above them the middle of the picture is.</param>
    /// <param name="size">Half the height that is to be seen, in units of the world.</param>
    public Showcase(Node thing, float height, float size) : this(thing, height, size, Leaning) { }

    protected Showcase(Node thing, float height, float size, Quaternion turn)
    {
        this.thing = thing;
        thing.At = new(5000, 0, Apart * (Interlocked.Increment(ref count) % Spots));
        thing.Turn = turn;
        Camera = new Camera { Target = thing.At + Vector3.Transform(new(0, height, 0), turn), Size = size };
        Children = [new Film(Camera) { Place = Fill(), IsGhost = true }];
    }

    /// <summary>Tells where in the picture a point of the scene is.</summary>
    protected Camera Camera { get; }

    /// <summary>Somebody from head to toe.</summary>
    public static Showcase Whole(CharacterType who, int turn = 0, string motion = "Idle") => Whole(Bodies.Find(who, turn, turn), motion);

    /// <inheritdoc cref="Whole(CharacterType, int, string)"/>
    public static Showcase Whole(Look who, string motion) => new(Somebody(who, motion), 0.88f, 1.22f);

    /// <summary>Head and shoulders of a person.</summary>
    public static Showcase Bust(CharacterType who, string motion = "Idle") => Bust(Bodies.Find(who, 0, 0), motion);

    /// <inheritdoc cref="Bust(CharacterType, string)"/>
    public static Showcase Bust(Look who, string motion) => new(Somebody(who, motion), 1.02f, 0.78f);

    protected override void OnEnable()
    {
        if (thing.Parent is null) Stage.Root.Add(thing);
        thing.Active = true;
    }

    protected override void OnDisable() => thing.Active = false;
    protected override void OnDestroy() => thing.Destroy();

    private static Node Somebody(Look who, string motion) => new Figure(Motions.Find(motion)) { Limbs = who.Dress(Outfit.Everyday) };
}
