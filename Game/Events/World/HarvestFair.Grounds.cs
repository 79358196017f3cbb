namespace Game;

// The land and the ways over it.
public sealed partial class HarvestFair : IGrounds
{
    public static readonly Area Street = new(-95, 95, -17.6f, -11.6f);

    private const float LaneWidth = 2.5f, FieldsEnd = -80, FieldLength = 15.5f;
    private const int Earth = 0xD9B787;

    private static readonly Area Land = new(-38.5f, 36.5f, FieldsEnd, 42.5f), Green = new(-14, 0.2f, Promenade + 2.2f, 25.6f),
        Walk = new(-38, 35, Promenade - 2, Promenade + 2);

    /// <summary>What grows between the lanes, and what lies or blooms on its rows.</summary>
    private static readonly (Colour Colour, float Height, Colour Fruit)[] Crops =
    [
        (0x8FB056, 0.14f, 0xEE8A35), (0xEDC552, 0.36f, 0xFFE08A), (0x9B7FC0, 0.32f, 0xC3A6E0), (0x7FA650, 0.2f, 0xB5D67A), (0xE2AE45, 0.34f, 0xF4CF70),
        (0x86A94E, 0.28f, 0xD9453A), (0xF0D070, 0.36f, 0xFFE9A0), (0x7FA650, 0.3f, 0xF2A0B4),
    ];

    public bool HasRoomFor(Area plot) => Land.Holds(plot) && !plot.Overlaps(Street) && !plot.Overlaps(Walk) && !plot.Overlaps(Green);

    private static IEnumerable<Node> Grounds()
    {
        var (stone, kerb) = Theme.Now.Paving;
        foreach (var land in Theme.Now.Land(Land)) yield return land;
        var street = Garden.Street(Street, stone, kerb, _ => false);
        street.IsOutOfReach = true; // only carts drive there, and on the lanes behind it
        yield return street;
        yield return Garden.Street(Walk, stone, kerb, _ => false);
        yield return Garden.Street(Green, 0xEAD2A6, kerb, _ => false);
        yield return new Scenery(mesh =>
        {
            Path(mesh, 0, -3.8f, 58, 2.2f); // from the houses to the barns
            foreach (float x in (float[])[-28.9f, -14.2f, 0, 14.2f, 28.9f]) Path(mesh, x, 2.4f, 1.5f, 12.2f);
            foreach (float x in (float[])[-29.9f, 15.4f, 30]) Path(mesh, x, 18.6f, 1.3f, 13.2f);
            Path(mesh, 0, 25.9f, 61, 1.5f); // along the gardens
        });
        yield return new Scenery(mesh =>
        {
            foreach (var (_, at) in Barns) Path(mesh, at.X, (Street.Near + FieldsEnd) / 2, LaneWidth, Street.Near - FieldsEnd);
        }) { IsOutOfReach = true };
        for (int i = 0; i <= Barns.Length; i++)
        {
            float left = i == 0 ? Land.Left : Barns[i - 1].At.X + LaneWidth / 2 + 0.2f,
                right = i == Barns.Length ? Land.Right : Barns[i].At.X - LaneWidth / 2 - 0.2f;
            int field = 0;
            for (float far = Street.Near - 1.3f; far > FieldsEnd; far -= FieldLength, field++)
                yield return Furrows(new(left, right, far - FieldLength + 0.9f, far), Crops[(i + 3 * field) % Crops.Length], isNear: field < 2);
        }
    }

    private static void Path(MeshBuilder mesh, float x, float z, float width, float depth) =>
        mesh.Box(new(x, -0.13f, z), new(width, 0.045f, depth), Earth, 0.02f);

    /// <summary>A field whose rows lead away from the street. What lies on them is only seen from near.</summary>
    private static Scenery Furrows(Area plot, (Colour Colour, float Height, Colour Fruit) crop, bool isNear) => new(mesh =>
    {
        mesh.Box(plot.Middle with { Y = -0.13f }, new(plot.Width, 0.07f, plot.Depth), Colour.Lerp(crop.Colour, Palette.Soil, 0.45f), 0.02f);
        int rows = (int)(plot.Width / 0.92f);
        for (int i = 0; i < rows; i++)
        {
            float x = plot.Left + (i + 0.5f) * plot.Width / rows;
            mesh.Box(new(x, -0.12f, plot.Middle.Z), new(0.62f, crop.Height, plot.Depth - 0.5f), crop.Colour.Lighter(i % 2 == 0 ? 1 : 1.07f), 0.14f);
            if (isNear)
                for (float z = plot.Near + 0.7f + i % 2 * 0.4f; z < plot.Far - 0.4f; z += 0.95f)
                    mesh.Bud(new(x + 0.07f * MathF.Sin(9 * z), crop.Height - 0.06f, z), crop.Height < 0.25f ? 0.27f : 0.17f,
                        crop.Fruit.Lighter(0.95f + 0.1f * MathF.Abs(MathF.Sin(5 * z + x))), crop.Height < 0.25f ? 8 : 5);
        }
    }) { IsOutOfReach = true };
}
