namespace Game;

public static partial class Furniture
{
    private static readonly Colour PigSkin = 0xF7A3BC, PigSnout = 0xF07F9F;

    /// <summary>A pig of china with a slot in its back. A diamond has just been put in.</summary>
    public static readonly Shape PiggyBank = Pig(static mesh => mesh.Lathe(Vector3.Zero, [(0, 0), (0.13f, 0.13f), (0.09f, 0.2f), (0, 0.2f)], 0x5CCBF2, 8,
        smooth: false));

    /// <summary>The one at the fair eats tokens.</summary>
    public static readonly Shape TokenPig = Pig(static mesh => mesh.Put(new(0, 0.1f, -0.025f), () =>
    {
        mesh.Lathe(Vector3.Zero, [(0, 0), (0.15f, 0), (0.15f, 0.05f), (0, 0.05f)], 0xD95F9A, 20);
        mesh.Lathe(Vector3.Zero, [(0, -0.006f), (0.11f, -0.006f), (0.11f, 0.056f), (0, 0.056f)], 0xF59AC4, 20);
    }, pitch: 90, yaw: 90));

    private static Shape Pig(Action<MeshBuilder> food) => new(mesh =>
    {
        mesh.Put(new(0, 0.5f, 0), () => mesh.Ball(Vector3.Zero, 0.4f, PigSkin, 0.94f, 22), size: new(1, 1, 1.2f));
        mesh.Ball(new(0, 0.6f, 0.4f), 0.25f, PigSkin, 0.96f, 18);
        mesh.Put(new(0, 0.56f, 0.6f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.12f, 0), (0.135f, 0.05f), (0.12f, 0.11f), (0, 0.115f)], PigSnout, 16);
            foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.045f, 0.11f, 0), 0.026f, 0x9C3F5C, 1, 7);
        }, pitch: 90);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 0.115f, 0.7f, 0.59f), 0.035f, Palette.Ink, 1.3f, 8);
            mesh.Put(new(side * 0.15f, 0.8f, 0.36f), () => mesh.Lathe(Vector3.Zero, [(0.085f, 0), (0.05f, 0.1f), (0, 0.17f)], PigSnout, 10), roll: side * -24,
                pitch: 14);
            foreach (float z in (float[])[-0.24f, 0.24f])
                mesh.Lathe(new(side * 0.2f, 0, z), [(0.085f, 0), (0.1f, 0.03f), (0.11f, 0.24f)], PigSnout, 12);
        }
        for (int i = 0; i < 9; i++)
            mesh.Ball(new(0.05f * MathF.Sin(i * 0.9f), 0.58f + 0.05f * MathF.Cos(i * 0.9f), -0.47f - 0.018f * i), 0.03f, PigSnout, 1, 6);
        mesh.Box(new(0, 0.86f, -0.06f), new(0.06f, 0.03f, 0.26f), 0x7A3048, 0.01f);
        mesh.Put(new(0, 0.95f, -0.06f), () => food(mesh));
    });
}
