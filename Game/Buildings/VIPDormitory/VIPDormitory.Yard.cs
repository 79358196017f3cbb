namespace Game;

// Where carriages come and stay: a drive beside the house, and moorings in the clouds beyond the edge of the ground.
public partial class VIPDormitory
{
    private const float Drive = 10.1f, DriveHalf = 1.6f, Edge = 10, BerthApart = 3.5f, RowApart = 5.4f;
    private const int PerRow = 6;

    private static readonly int[] Berths = [2, 4, 6, 9, 12];

    /// <summary>Here guests get out, 3 units to the left.</summary>
    public static readonly Vector3 CarriageStop = new(Drive, 0, -4);

    /// <summary>The parking places, row by row. All look out into the sky.</summary>
    public static readonly Vector3[] ParkingPlaces =
        [.. Enumerable.Range(0, 2 * PerRow).Select(i => new Vector3(Drive - i % PerRow * BerthApart, 0, Edge + 3 + i / PerRow * RowApart))];

    public static Node Yard(int level) => new($"Yard {level}")
    {
        Children =
        [
            Garden.Street(new(Drive - DriveHalf, Drive + DriveHalf, -7, Edge + 0.5f), 0xF3E7CF, Palette.Gold, at => at.Z < -6.9f || at.Z > Edge),
            new Scenery(Furniture.RedCarpet) { At = new(Drive, 0.045f, -5.7f) },
            .. ParkingPlaces.Take(Berths[level - 1]).Select(place => new Scenery(Furniture.CloudBerth) { At = place }.Node),
        ],
    };
}
