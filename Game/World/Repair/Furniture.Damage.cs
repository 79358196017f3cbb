namespace Game;

public static partial class Furniture
{
    /// <summary>A hole in the floor with splintered boards, and a barrier before it.</summary>
    public static readonly Shape Damage = new(mesh =>
    {
        mesh.Lathe(new(0.1f, 0, 0.2f), [(0.62f, 0), (0.56f, 0.03f), (0, 0.03f)], 0x4A3630, 9, smooth: false);
        foreach (var (x, z, yaw, tilt) in ((float, float, float, float)[])[(-0.3f, 0.45f, 25, 0.34f), (0.45f, 0.35f, -50, 0.28f), (0.15f, -0.1f, 100, 0.2f)])
            mesh.Put(new(x, 0.02f, z), () => mesh.Box(Vector3.Zero, new(0.2f, tilt, 0.7f), Palette.LightWood, 0.03f), yaw);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 0.62f, 0, -0.5f), new(0.12f, 0.86f, 0.12f), Palette.Wood, 0.02f);
            mesh.Box(new(side * 0.62f, 0, -0.5f), new(0.14f, 0.07f, 0.5f), Palette.Wood, 0.02f);
        }
        for (int i = 0; i < 7; i++)
            mesh.Box(new(0.22f * (i - 3), 0.52f, -0.5f), new(0.22f, 0.24f, 0.09f), i % 2 == 0 ? Palette.Red : Palette.Marble, 0.01f);
    });
}
