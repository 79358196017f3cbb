namespace Game;

// What the race passes.
public sealed partial class RaceTrack
{
    private const float Apart = 0.48f, Reach = 7;

    private static readonly Colour[] Grass = [0x9CCB6C, 0x8EC160], Soil = [0x8EC160, 0xD9B35E, 0x9CCB6C, 0x8EC160, 0xA97B4E, 0x9CCB6C];

    /// <summary>What grows beside the lanes, of a different kind at each.</summary>
    private static readonly Action<MeshBuilder, int>[] Crops =
    [
        (mesh, i) =>
        {
            mesh.Box(Vector3.Zero, new(0.03f, 0.34f, 0.03f), 0x5FA84A, 0.005f);
            mesh.Put(new(0, 0.4f, 0.02f), () =>
            {
                mesh.Lathe(Vector3.Zero, [(0.15f, 0), (0.13f, 0.03f), (0, 0.03f)], 0xFFC93C, 9);
                mesh.Ball(new(0, 0.03f, 0), 0.075f, 0x8C4B32, 0.6f, 8);
            }, pitch: 62);
        },
        (mesh, i) =>
        {
            for (int k = 0; k < 4; k++) mesh.Put(new(0.05f * k - 0.08f, 0.14f, 0.06f * (k % 2)),
                () => mesh.Ball(Vector3.Zero, 0.05f, k % 2 == 0 ? 0xF5BE3E : 0xE0A52E, 3.4f, 6), roll: 8 * k - 12);
        },
        (mesh, i) =>
        {
            mesh.Ball(new(0, 0.1f, 0), i % 2 == 0 ? 0.16f : 0.12f, i % 3 == 0 ? 0xF5A33E : 0xEE7F26, 0.8f, 10);
            mesh.Lathe(new(0, 0.2f, 0), [(0.03f, 0), (0.02f, 0.08f), (0, 0.08f)], Palette.Green, 6);
        },
        (mesh, i) =>
        {
            for (int k = 0; k < 4; k++) mesh.Put(new(0.06f * k - 0.09f, 0.12f, 0.05f * (k % 2)),
                () => mesh.Ball(Vector3.Zero, 0.045f, k % 2 == 0 ? 0xA98BD0 : 0x8F6CC0, 3, 6), roll: 12 * k - 18);
        },
        (mesh, i) =>
        {
            for (int k = 0; k < 5; k++) mesh.Put(new(0, 0.08f, 0),
                () => mesh.Put(new(0, 0, 0.08f), () => mesh.Ball(Vector3.Zero, 0.1f, k % 2 == 0 ? 0x9CD66A : 0x7CBF56, 0.8f, 7), pitch: -20), yaw: 72 * k);
            mesh.Ball(new(0, 0.12f, 0), 0.1f, 0xC6EB9A, 0.9f, 8);
        },
        (mesh, i) =>
        {
            mesh.Ball(new(0, 0.12f, 0), 0.16f, 0x5FA84A, 0.8f, 9);
            for (int k = 0; k < 4; k++) mesh.Put(new(0, 0.16f, 0), () => mesh.Ball(new(0, 0.03f, 0.12f), 0.05f, i % 2 == 0 ? 0xE2483C : 0xFFFFFF, 1, 7),
                yaw: 90 * k + 40 * i);
        },
    ];

    private static readonly Shape[] Beds = [.. Crops.Select((crop, lane) => new Shape(mesh =>
    {
        for (float x = -Reach - Period; x < Reach; x += Apart)
        {
            int i = (int)MathF.Round((x + Reach + Period) / Apart);
            mesh.Put(new(x, 0, 0.05f * (i % 2)), () => crop(mesh, i % 8));
            if (i % 8 is 1 or 4 or 6) // ruts and stones, by which one sees how fast the others are
                mesh.Put(new(x, 0.021f, 0.66f + 0.37f * (i * 5 % 4)), () => mesh.Lathe(Vector3.Zero, [(0.5f, 0), (0, 0.01f)], 0xD6B981, 10),
                    size: new(0.9f, 1, 0.13f));
        }
    }))];

    private static readonly Shape StartLine = new(mesh =>
    {
        for (int i = 0; i < 26; i++)
            foreach (int side in (int[])[0, 1]) mesh.Box(new(0.22f * side, 0, 0.5f * i - 6.2f), new(0.22f, 0.035f, 0.5f),
                (i + side) % 2 == 0 ? Palette.Ink : Colour.White, 0.005f);
    });

    private static readonly Shape Ground = new(mesh =>
    {
        for (int i = 0; i < Mounts.All.Length; i++)
        {
            mesh.Box(new(0, -0.5f, ZOf(i)), new(2 * Reach, 0.5f, Lane), Soil[i], 0.01f);
            mesh.Box(new(0, -0.48f, ZOf(i) + 0.24f), new(2 * Reach, 0.5f, 1.52f), i % 2 == 0 ? 0xEFD9AA : 0xE8CE98, 0.02f);
        }
        mesh.Box(new(0, -0.5f, ZOf(0) - Lane), new(2 * Reach, 0.5f, Lane), Grass[1], 0.01f);
        mesh.Box(new(0, -0.5f, ZOf(5) + Lane), new(2 * Reach, 0.5f, Lane), Grass[0], 0.01f);
        for (int i = 0; i < 16; i++) // a fence behind the last lane
        {
            mesh.Box(new(0.9f * i - 6.7f, 0, ZOf(0) - 1.5f), new(0.1f, 0.5f, 0.1f), Colour.White, 0.02f);
            if (i % 4 == 1) mesh.Lathe(new(0.9f * i - 6.7f, 0, ZOf(0) - 1.5f), [(0.05f, 0), (0.04f, 1.3f), (0, 1.3f)], Colour.White, 7);
        }
        foreach (float y in (float[])[0.14f, 0.34f]) mesh.Box(new(0, y, ZOf(0) - 1.5f), new(2 * Reach, 0.08f, 0.05f), Colour.White, 0.01f);
        for (int i = 0; i < 3; i++) Chapters.Bunting(mesh, new(3.6f * i - 5.8f, 1.26f, ZOf(0) - 1.5f), new(3.6f * i - 2.2f, 1.26f, ZOf(0) - 1.5f), 7, 0.24f);
    });
}
