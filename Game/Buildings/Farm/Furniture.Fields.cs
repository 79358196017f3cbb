namespace Game;

// Fields and what grows on them. Planks round a field keep people off it.
public static partial class Furniture
{
    private const float FieldWidth = 3.2f, FieldDepth = 1.8f;

    /// <summary>Wheat from the first shoots to ripe ears.</summary>
    public static readonly Shape[] Wheat =
    [
        Crop((mesh, foot, size) => mesh.Lathe(foot, [(0.05f, 0), (0, 0.16f * size)], 0x8FCB5A, 5)),
        Crop((mesh, foot, size) =>
        {
            mesh.Lathe(foot, [(0.07f, 0), (0.05f, 0.2f), (0, 0.38f * size)], 0x6DB04A, 5);
            mesh.Lathe(foot + new Vector3(0.06f, 0, 0), [(0.06f, 0), (0, 0.24f * size)], 0x8FCB5A, 4);
        }),
        Crop((mesh, foot, size) =>
        {
            mesh.Lathe(foot, [(0.045f, 0), (0.03f, 0.45f * size), (0, 0.5f * size)], 0x94B84C, 5);
            Ear(mesh, foot + new Vector3(0, 0.42f * size, 0), 0.065f, 0xC6C45A);
        }),
        Crop((mesh, foot, size) =>
        {
            mesh.Lathe(foot, [(0.04f, 0), (0.025f, 0.6f * size), (0, 0.64f * size)], 0xD9AE45, 5);
            Ear(mesh, foot + new Vector3(0.02f, 0.5f * size, 0), 0.085f, 0xF3C24A);
        }),
    ];

    public static readonly Shape
        Soil = new(mesh =>
        {
            mesh.Box(new(0, -0.04f, 0), new(FieldWidth - 0.1f, 0.08f, FieldDepth - 0.1f), Palette.Soil, 0.02f);
            for (int row = 0; row < 5; row++)
                mesh.Box(new(0, 0.02f, (row - 2) * 0.33f), new(FieldWidth - 0.3f, 0.08f, 0.2f), Palette.Soil.Lighter(1.14f), 0.05f);
        }),
        FieldEdge = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(0, -0.04f, side * FieldDepth / 2), new(FieldWidth + 0.1f, 0.32f, 0.1f), Palette.LightWood, 0.03f);
                mesh.Box(new(side * FieldWidth / 2, -0.04f, 0), new(0.1f, 0.32f, FieldDepth), Palette.LightWood, 0.03f);
                foreach (int end in (int[])[-1, 1])
                    mesh.Box(new(side * FieldWidth / 2, -0.04f, end * FieldDepth / 2), new(0.18f, 0.4f, 0.18f), Palette.Wood, 0.03f);
            }
        }),
        WildField = new(mesh =>
        {
            mesh.Box(new(0, -0.05f, 0), new(FieldWidth, 0.07f, FieldDepth), Palette.Grass, 0.03f);
            Tufts(mesh, 9, FieldWidth - 0.5f, FieldDepth - 0.5f, 5);
            foreach (int side in (int[])[-1, 1])
                foreach (int end in (int[])[-1, 1]) Peg(mesh, new(side * FieldWidth / 2, 0, end * FieldDepth / 2), 0.45f);
        }),
        StoredSheaf = new(mesh => Props.Sheaf(mesh, new(0, 0.2f, 0)));

    private static Shape Crop(Action<MeshBuilder, Vector3, float> plant) => new(mesh =>
    {
        var random = new Random(2);
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 10; i++)
                plant(mesh, new((i - 4.5f) * 0.3f + random.NextSingle() * 0.08f, 0.08f, (row - 2) * 0.33f + random.NextSingle() * 0.06f),
                    0.88f + 0.24f * random.NextSingle());
    });

    // Few faces, since there are hundreds of them.
    private static void Ear(MeshBuilder mesh, Vector3 foot, float thick, Colour colour) =>
        mesh.Lathe(foot, [(0, 0), (thick, 1.2f * thick), (0.8f * thick, 3 * thick), (0, 4.4f * thick)], colour, 6);

    private static void Tufts(MeshBuilder mesh, int count, float width, float depth, int seed)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            var at = new Vector3((random.NextSingle() - 0.5f) * width, 0, (random.NextSingle() - 0.5f) * depth);
            for (int blade = 0; blade < 3; blade++)
                mesh.Lathe(at + new Vector3(0.07f * (blade - 1), 0, 0.04f * (blade % 2)), [(0.045f, 0), (0, 0.2f + 0.08f * (blade % 2))],
                    i % 2 == 0 ? Palette.Green : Palette.DarkGrass, 4);
            if (i % 3 == 0) mesh.Ball(at + new Vector3(0.12f, 0.16f, 0.1f), 0.06f, i % 2 == 0 ? Palette.Cloth : Palette.Gold, 1, 6);
        }
    }

    private static void Peg(MeshBuilder mesh, Vector3 foot, float height)
    {
        mesh.Box(foot, new(0.1f, height, 0.1f), Palette.LightWood, 0.02f);
        mesh.Box(foot + new Vector3(0, height, 0), new(0.13f, 0.08f, 0.13f), Palette.Red, 0.02f);
    }
}
