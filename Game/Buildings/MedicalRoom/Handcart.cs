namespace Game;

/// <summary>A bed on two wheels. It drives forward; the patient's feet are ahead.</summary>
public sealed class Handcart : Component
{
    private const float WheelRadius = 0.34f, PusherDistance = 1.52f;

    private static readonly Shape
        Bed = new(static mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 0.4f, 0.44f, -0.22f), new(0.08f, 0.08f, 2.5f), Palette.LightWood, 0.02f);
                mesh.Box(new(side * 0.4f, 0.43f, -1.36f), new(0.1f, 0.1f, 0.24f), Palette.Rose, 0.03f);
                mesh.Box(new(side * 0.36f, 0, -0.72f), new(0.08f, 0.46f, 0.08f), Palette.LightWood, 0.02f);
            }
            mesh.Box(new(0, 0.46f, 0), new(0.9f, 0.1f, 1.96f), Palette.LightWood, 0.03f);
            mesh.Box(new(0, 0.54f, 0), new(0.84f, 0.14f, 1.9f), Palette.Linen, 0.05f);
            mesh.Box(new(0, 0.66f, -0.7f), new(0.62f, 0.1f, 0.4f), Colour.White, 0.05f);
            mesh.Box(new(0, 0.46f, 1), new(0.94f, 0.42f, 0.08f), Palette.Rose, 0.04f);
            mesh.Box(new(0, 0.56f, 1.05f), new(0.08f, 0.24f, 0.03f), Palette.Linen, 0.01f);
            mesh.Box(new(0, 0.64f, 1.05f), new(0.24f, 0.08f, 0.03f), Palette.Linen, 0.01f);
            mesh.Lathe(new(0.4f, 0.88f, 1), [(0.1f, 0), (0.08f, 0.07f), (0, 0.11f)], Palette.Gold, 10); // a bell: make way
        }),
        Spokes = new(static mesh =>
        {
            mesh.Placement = Matrix4x4.CreateRotationZ(MathF.PI / 2);
            mesh.Lathe(new(0, -0.04f, 0), [(0.27f, 0), (WheelRadius, 0), (WheelRadius, 0.08f), (0.27f, 0.08f), (0.27f, 0)], Palette.Wood, 18);
            mesh.Lathe(new(0, -0.07f, 0), [(0, 0), (0.08f, 0), (0.08f, 0.14f), (0, 0.14f)], Palette.Gold, 10);
            mesh.Placement = Matrix4x4.Identity;
            for (int i = 0; i < 4; i++)
            {
                mesh.Placement = Matrix4x4.CreateRotationX(i * MathF.PI / 4);
                mesh.Box(new(0, -0.3f, 0), new(0.04f, 0.6f, 0.05f), Palette.LightWood, 0.01f);
            }
        });

    private readonly Model cover = new(Furniture.SickCover) { Active = false };

    public Handcart() => Children =
    [
        new Model(Bed), .. ((int[])[-1, 1]).Select(side => new Wheel(Spokes, WheelRadius) { At = new(side * 0.52f, WheelRadius, 0.24f) }.Node), Seat, Handles,
    ];

    /// <summary>The patient lies here as on any bed.</summary>
    public Node Seat { get; } = new("Seat") { At = new(0, 0.26f, 0) };

    /// <summary>The place behind it from which it is pushed.</summary>
    public Node Handles { get; } = new("Handles") { At = new(0, 0, -PusherDistance) };

    /// <summary>Somebody is thrown onto it and covered up.</summary>
    public void Load(Car car, Character patient)
    {
        var from = patient.Position;
        car.Board(patient, Seat);
        patient.PlayAnimation("Sleep");
        patient.FlyToBed(from, Seat).Then(() => cover.Active = true);
    }

    /// <summary>Takes the patient off again.</summary>
    public Character Unload(Car car)
    {
        var patient = car.characters[0];
        cover.Active = false;
        car.Alight(patient, Seat.Position, Node.Forward);
        return patient;
    }

    protected override void OnCreate() => Seat.Add(cover);
}
