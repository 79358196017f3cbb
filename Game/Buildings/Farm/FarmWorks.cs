namespace Game;

/// <summary>What is to be seen while the farm is being built: the frame of the barn, the first fields being dug, and people at work.</summary>
public sealed class FarmWorks : Component
{
    private static readonly Shape
        Frame = new(mesh =>
        {
            mesh.Box(new(0, -0.08f, 0), new(4.5f, 0.3f, 3.3f), Palette.Stone, 0.05f);
            foreach (float x in (float[])[-2, 0, 2])
            {
                foreach (float z in (float[])[-1.4f, 1.4f]) mesh.Box(new(x, 0, z), new(0.16f, 1.8f, 0.16f), Palette.LightWood, 0.03f);
                mesh.Box(new(x, 1.75f, 0), new(0.16f, 0.14f, 3), Palette.LightWood, 0.03f);
            }
            foreach (float z in (float[])[-1.4f, 1.4f]) mesh.Box(new(0, 1.75f, z), new(4.3f, 0.14f, 0.16f), Palette.LightWood, 0.03f);
            for (int i = 0; i < 5; i++) mesh.Box(new(-1.5f + i * 0.42f, 0.2f, 1.4f), new(0.38f, 1.5f, 0.08f), Palette.Barn, 0.02f);
        }),
        Timber = new(mesh =>
        {
            for (int i = 0; i < 7; i++)
                mesh.Box(new((i % 4 - 1.5f) * 0.3f, i / 4 * 0.16f, 0), new(0.26f, 0.15f, 2.4f), i % 2 == 0 ? Palette.LightWood : Palette.Wood, 0.03f);
        }),
        Digging = new(mesh =>
        {
            mesh.Box(new(0, -0.1f, 0), new(3.2f, 0.09f, 1.8f), Palette.Soil, 0.04f);
            mesh.Ball(new(-2.2f, 0, 0), 0.5f, Palette.Soil.Lighter(1.1f), 0.7f, 9);
        });

    // Where they work, which way they look and what they do.
    private static readonly (Vector3 At, float Yaw, string Motion)[] Places =
        [(new(-4.6f, 0, 1.9f), -40, "Work"), (new(-2.2f, 0, 0.1f), 180, "Reaping"), (new(0.4f, 0, 2), 0, "Fix"), (new(-3.4f, 0, -2.7f), 180, "Reaping")];

    private Character[] builders = [];

    public FarmWorks() => Children =
    [
        new Scenery(Frame) { At = Farm.BarnPlace },
        new Scenery(Timber) { At = new(-0.8f, 0, 3.4f) },
        .. Enumerable.Range(0, 2).Select(field => new Scenery(Digging) { At = Farm.FieldAt(field) }),
    ];

    protected override void OnEnable() => builders = [.. Places.Select(place => Hire(place.At, place.Yaw, place.Motion))];

    protected override void OnDisable()
    {
        foreach (var builder in builders)
            if (builder.Exists()) builder.DisPlayCharacter();
    }

    private Character Hire(Vector3 at, float yaw, string motion)
    {
        var builder = CharacterManager.Instance.CreateCharacter(Vector3.Transform(at, Node.World),
            yaw == 180 ? CharacterType.FarmerTransporter : CharacterType.Farmer);
        builder.Yaw = yaw;
        builder.PlayAnimation(motion);
        builder.cProp.ShowProp(yaw == 180 ? PropName.Shovel : PropName.Hammer);
        return builder;
    }
}
