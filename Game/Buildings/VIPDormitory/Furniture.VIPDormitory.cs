namespace Game;

// The house round the guest rooms.
public static partial class Furniture
{
    public static readonly Shape[]
        GuestDesks = [.. Enumerable.Range(1, GuestLevels).Select(GuestDeskOf)],
        GuestWalls = [.. Enumerable.Range(1, GuestLevels).Select(GuestWallsOf)],
        Turrets = [.. Enumerable.Range(1, GuestLevels).Select(TurretOf)],
        // From where a carriage stops along the front of the house to its door: to the left, and to the right.
        RedCarpets = [RedCarpetOf(-1), RedCarpetOf(1)];

    public static readonly Shape
        HallCarpet = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(13.6f, 0.03f, 1.4f), Palette.Gold, 0.01f);
            mesh.Box(Vector3.Zero, new(13.4f, 0.04f, 1.2f), Palette.Peacock, 0.01f);
            for (int i = -4; i <= 4; i++) mesh.Tile(new(1.45f * i, 0, 0), 0.42f, 0.05f, Palette.Gold);
        }),
        // What a lady needs for a weekend.
        Luggage = new(mesh =>
        {
            mesh.Box(new(0, 0.12f, 0), new(1.5f, 0.08f, 0.8f), Palette.Gold, 0.02f);
            foreach (int i in (int[])[-1, 1])
                foreach (int j in (int[])[-1, 1]) mesh.Ball(new(i * 0.6f, 0.08f, j * 0.32f), 0.08f, Palette.Ink, 1, 8);
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.72f, 0.2f, 0), new(0.06f, 1.3f, 0.06f), Palette.Gold, 0.02f);
            mesh.Box(new(0, 1.48f, 0), new(1.5f, 0.07f, 0.07f), Palette.Gold, 0.02f);
            Trunk(new(-0.3f, 0.2f, 0), new(0.8f, 0.42f, 0.6f), 0xA8442F);
            Trunk(new(-0.26f, 0.62f, 0), new(0.66f, 0.34f, 0.5f), Palette.Peacock);
            mesh.Lathe(new(0.4f, 0.2f, 0), [(0.27f, 0), (0.27f, 0.3f), (0.29f, 0.3f), (0.29f, 0.38f), (0, 0.4f)], 0xF4A9B8, 16);
            mesh.Lathe(new(0.4f, 0.6f, 0), [(0.2f, 0), (0.2f, 0.22f), (0.22f, 0.22f), (0.22f, 0.29f), (0, 0.31f)], 0xF8D38A, 16);
            mesh.Ball(new(0.4f, 0.92f, 0), 0.07f, Palette.Red, 0.8f, 7);
            mesh.Box(new(-0.26f, 0.96f, 0), new(0.4f, 0.24f, 0.4f), 0xD5BDEB, 0.03f);

            void Trunk(Vector3 foot, Vector3 size, Colour leather)
            {
                mesh.Box(foot, size, leather, 0.04f);
                foreach (int side in (int[])[-1, 1])
                    mesh.Box(foot + new Vector3(side * 0.28f * size.X, 0, 0), new(0.07f, size.Y + 0.01f, size.Z + 0.02f), Palette.Gold, 0.01f);
            }
        });

    private static Shape RedCarpetOf(int way) => new(mesh =>
    {
        const float Long = 11.4f;
        mesh.Box(new(way * (Long / 2 - 0.8f), -0.12f, 0), new(Long, 0.05f, 1.5f), Palette.Gold, 0.01f);
        mesh.Box(new(way * (Long / 2 - 0.8f), -0.12f, 0), new(Long - 0.2f, 0.07f, 1.3f), Palette.RedCarpet, 0.01f);
        for (int i = 0; i < 5; i++)
            foreach (int side in (int[])[-1, 1])
            {
                var post = new Vector3(way * (2.4f + 1.6f * i), -0.1f, side * 0.92f);
                if (side > 0 && i == 4) continue;
                mesh.Lathe(post, [(0.13f, 0), (0.04f, 0.05f), (0.035f, 0.55f), (0.07f, 0.6f), (0, 0.66f)], Palette.Gold, 8);
                if (i < (side > 0 ? 3 : 4))
                    for (int j = 1; j < 17; j++)
                        mesh.Ball(post + new Vector3(way * 1.6f * j / 17, 0.52f - 0.2f * MathF.Sin(MathF.PI * j / 17), 0), 0.05f, Palette.Peacock, 1, 5);
            }
    });

    private static Shape GuestDeskOf(int level) => new(mesh =>
    {
        Colour wood = level >= 3 ? Colour.White : Palette.LightWood, trim = level >= 2 ? Palette.Gold : Palette.Wood;
        mesh.Box(Vector3.Zero, new(2, 0.72f, 0.56f), wood, 0.05f);
        for (int i = 0; i < 3; i++) mesh.Box(new(0.62f * i - 0.62f, 0.12f, -0.28f), new(0.5f, 0.46f, 0.05f), Palette.Peacock, 0.02f);
        mesh.Box(new(0, 0.72f, 0), new(2.14f, 0.08f, 0.7f), trim, 0.03f);
        mesh.Box(new(-0.4f, 0.8f, 0), new(0.5f, 0.05f, 0.36f), Palette.Cloth, 0.01f);
        mesh.Lathe(new(0.3f, 0.8f, -0.05f), [(0.11f, 0), (0.1f, 0.05f), (0.03f, 0.11f), (0, 0.12f)], Palette.Gold, 12);
        for (int i = 0; i < 4; i++) mesh.Box(new(0.62f + 0.09f * i, 0.8f, 0.1f), new(0.03f, 0.16f, 0.03f), Palette.Gold, 0.01f); // keys
        if (level >= 4) mesh.Star(new(0, 0.36f, -0.33f), 0.2f, Palette.Gold);
    });

    /// <summary>Low walls between the four rooms, with posts where one goes in.</summary>
    private static Shape GuestWallsOf(int level) => new(mesh =>
    {
        const float Way = 0.95f; // half as wide as one goes in
        Colour wall = 0xF3EEE2;
        for (int i = 0; i <= 4; i++)
        {
            float x = (i - 2) * GuestRoomWidth;
            if (i is > 0 and < 4)
            {
                mesh.Box(new(x, 0, 0), new(0.16f, 0.7f, GuestRoomDepth - 0.1f), wall, 0.03f);
                mesh.Box(new(x, 0.7f, 0), new(0.26f, 0.1f, GuestRoomDepth), level >= 3 ? Palette.Gold : Palette.Peacock, 0.03f);
            }
            if (i == 4) break;
            foreach (int side in (int[])[-1, 1])
            {
                float middle = x + GuestRoomWidth / 2 + side * (GuestRoomWidth / 2 + Way) / 2;
                mesh.Box(new(middle, 0, -GuestRoomDepth / 2), new(GuestRoomWidth / 2 - Way, 0.5f, 0.16f), wall, 0.03f);
                mesh.Box(new(middle, 0.5f, -GuestRoomDepth / 2), new(GuestRoomWidth / 2 - Way, 0.08f, 0.24f),
                    level >= 3 ? Palette.Gold : Palette.Peacock, 0.02f);
                var post = new Vector3(x + GuestRoomWidth / 2 + side * Way, 0, -GuestRoomDepth / 2);
                mesh.Lathe(post, [(0.15f, 0), (0.11f, 0.1f), (0.1f, 0.9f), (0.16f, 0.98f), (0, 1)], wall, 10);
                mesh.Ball(post + new Vector3(0, 1.1f, 0), 0.13f, level >= 2 ? Palette.LampGlass : Palette.Peacock, 1, 10);
            }
        }
    });

    /// <summary>A corner tower. The house is a little palace in the end.</summary>
    private static Shape TurretOf(int level) => new(mesh =>
    {
        float height = 2.5f + 0.45f * level, roof = 1.1f + 0.22f * level;
        mesh.Lathe(Vector3.Zero, [(1.08f, 0), (1, 0.3f), (0.95f, height), (1.12f, height + 0.2f), (1.12f, height + 0.4f), (0, height + 0.4f)], 0xF8F3E8, 18);
        mesh.Lathe(new(0, height + 0.2f, 0), [(1.14f, 0), (1.16f, 0.1f), (1.14f, 0.2f)], Palette.Gold, 18);
        mesh.Lathe(new(0, height + 0.4f, 0), [(1.3f, 0), (1.24f, 0.06f), (0.62f, 0.62f * roof), (0.2f, 1.25f * roof), (0, 1.5f * roof)], Palette.Peacock, 18);
        for (int i = 0; i < 2; i++)
        {
            mesh.Put(new(0, 1 + 1.3f * i, 0), () =>
            {
                mesh.Box(new(0, 0, -0.97f), new(0.5f, 0.8f, 0.14f), Palette.Gold, 0.05f);
                mesh.Box(new(0, 0.06f, -1.02f), new(0.36f, 0.66f, 0.12f), Palette.Pane, 0.04f);
            }, yaw: -45);
            if (height < 3.6f) break;
        }
        float top = height + 0.4f + 1.5f * roof;
        mesh.Lathe(new(0, top - 0.1f, 0), [(0.04f, 0), (0.03f, 0.95f), (0, 0.95f)], Palette.Gold, 6);
        mesh.Ball(new(0, top, 0), 0.12f, Palette.Gold, 1, 9);
        for (int i = 0; i < 4; i++) // a flag in the wind
            mesh.Box(new(0.14f + 0.17f * i, top + 0.45f + 0.02f * i, 0.05f * MathF.Sin(i * 1.7f)), new(0.2f, 0.36f - 0.06f * i, 0.04f),
                i % 2 == 0 ? Palette.RedCarpet : Palette.RedCarpet.Lighter(1.12f), 0.02f);
    });
}
