namespace Game;

// The decoration before the brewing house.
public static partial class Furniture
{
    /// <summary>A cask that pours into a tub. Every step adds something: hops, a duck, a mug on top, lamps.</summary>
    public static readonly Shape[] BeerFountains = [.. Enumerable.Range(1, 5).Select(BeerFountain)];

    private static Shape BeerFountain(int step) => new(mesh =>
    {
        Colour stone = step >= 4 ? Palette.Marble : Palette.Stone, hoops = step >= 3 ? Palette.Gold : Palette.Iron;
        mesh.Lathe(new(0, -0.08f, 0), [(1.05f, 0), (1.05f, 0.1f), (0, 0.1f)], stone, 18);
        mesh.OpenCask(new(0, 0, -0.2f), 0.78f, 0.5f, Palette.LightWood, hoops, depth: 0.12f);
        mesh.Lathe(new(0, 0.39f, -0.2f), [(0.58f, 0), (0, 0.01f)], Palette.Beer, 18);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.34f, 0, 0.62f), new(0.12f, 0.95f, 0.5f), Palette.Wood, 0.03f);
        mesh.Put(new(0, 1.22f, 0.2f), () => mesh.Cask(Vector3.Zero, 0.42f, 0.95f, Palette.Wood, hoops), pitch: 90);
        mesh.Box(new(0, 1.02f, 0.08f), new(0.09f, 0.09f, 0.26f), Palette.Gold, 0.02f);
        mesh.Lathe(new(0, 0.4f, -0.04f), [(0.07f, 0), (0.04f, 0.6f), (0, 0.64f)], Palette.Beer, 8);
        for (int i = 0; i < 4 + 2 * step; i++)
        {
            float angle = 2.4f * i, far = 0.14f * MathF.Sqrt(i);
            mesh.Ball(new(far * MathF.Cos(angle), 0.41f, far * MathF.Sin(angle) - 0.2f), 0.13f, Palette.Foam, 0.6f, 7);
        }
        if (step >= 2)
            for (int i = 0; i < 9; i++)
            {
                float angle = MathF.PI * i / 8;
                mesh.Ball(new(0.5f * MathF.Cos(angle), 1.24f + 0.5f * MathF.Sin(angle), 0.2f), 0.11f, i % 2 == 0 ? Palette.Green : Palette.Hops, 0.9f, 7);
            }
        if (step >= 3) mesh.Put(new(0.3f, 0.38f, -0.42f), mesh.Duck, yaw: 150, size: new(0.9f));
        if (step >= 4) Mug(mesh, new(0, 1.66f, 0.6f), 0.3f);
        if (step < 5) return;
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Lathe(new(side * 0.95f, 0, 0.35f), [(0.16f, 0), (0.07f, 0.08f), (0.05f, 1.5f), (0, 1.5f)], Palette.Gold, 10);
            mesh.Ball(new(side * 0.95f, 1.62f, 0.35f), 0.17f, new Colour(0xFF, 0xCF, 0x4A).Shining, 1, 10);
        }
    });
}
