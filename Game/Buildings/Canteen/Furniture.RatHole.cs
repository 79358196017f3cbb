namespace Game;

// Where the rats of the canteen live, and what they came for.
public static partial class Furniture
{
    public static readonly Shape
        RatDoor = new(mesh =>
        {
            // In the skirting: a small door that stands open, a lamp and a mat.
            mesh.Lathe(new(0, 0, 0), [(0.27f, 0), (0.27f, 0.42f), (0.24f, 0.54f), (0.14f, 0.64f), (0, 0.68f)], Palette.LightWood, 16, share: 0.5f);
            mesh.Lathe(new(0, 0, 0.02f), [(0.28f, 0), (0.28f, 0.06f)], Palette.Gold, 16, share: 0.5f);
            mesh.Box(new(0, 0, 0.2f), new(0.34f, 0.42f, 0.14f), Palette.Ink, 0.05f);
            mesh.Ball(new(0, 0.4f, 0.2f), 0.165f, Palette.Ink, 1, 10);
            mesh.Box(new(0.3f, 0, 0.38f), new(0.05f, 0.5f, 0.3f), 0x6FA08C, 0.03f);
            mesh.Ball(new(0.34f, 0.26f, 0.48f), 0.03f, Palette.Gold, 1, 6);
            mesh.Box(new(-0.36f, 0.5f, 0.12f), new(0.1f, 0.13f, 0.1f), Palette.LampGlass, 0.03f);
            mesh.Box(new(0, 0, 0.56f), new(0.46f, 0.025f, 0.3f), Palette.Red, 0.01f);
        }),
        Cheese = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.26f, 0), (0.27f, 0.04f), (0.27f, 0.15f), (0.25f, 0.18f), (0, 0.18f)], Palette.Gold, 16, share: 0.8f);
            mesh.Lathe(new(0, 0.01f, 0), [(0.2f, 0), (0.2f, 0.165f), (0, 0.165f)], Palette.Sun, 12, share: 0.86f);
            for (int i = 0; i < 4; i++) mesh.Ball(new(0.14f * MathF.Cos(2 * i), 0.175f, 0.14f * MathF.Sin(2 * i)), 0.035f, 0xD99A2B, 0.4f, 6);
        }),
        Sausage = new(mesh => mesh.Put(new(0, 0.07f, -0.2f), () =>
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.06f, 0.03f), (0.075f, 0.1f), (0.075f, 0.3f), (0.06f, 0.37f), (0, 0.4f)], 0xB5483F, 9), pitch: 90));
}
