namespace Game;

// Where carriages come and stay: a drive on either side of the house, one to arrive and one to leave, and moorings in the clouds beyond the edge of the ground.
public sealed partial class VIPDormitory
{
    private const float Drive = 10.1f, Landing = -11.1f, PickUp = -4, DriveHalf = 1.6f, Edge = 10, BerthApart = 3.5f, RowApart = 5.4f;
    private const int PerRow = 6;

    /// <summary>The ground the drives lie on, from the street to the edge.</summary>
    public static readonly Area[] Drives = [.. ((float[])[Drive, Landing]).Select(x => new Area(x - DriveHalf, x + DriveHalf, -7, Edge))];

    /// <summary>Here guests get out, on the left.</summary>
    private static readonly Vector3 CarriageStop = new(Drive, 0, -4);

    /// <summary>The moorings, row by row. All look out into the sky.</summary>
    private static readonly Vector3[] ParkingPlaces =
        [.. Enumerable.Range(0, MostPairs).Select(i => new Vector3(Drive - i % PerRow * BerthApart, 0, Edge + 3 + i / PerRow * RowApart))];

    private static Node[] Yard =>
    [
        .. Drives.Select(drive => Garden.Street(drive with { Far = Edge + 0.5f }, 0xF3E7CF, Palette.Gold, at => at.Z < -6.9f || at.Z > Edge)),
        new Scenery(Furniture.RedCarpets[0]) { At = new(Drive, 0.045f, -5.7f) },
        new Scenery(Furniture.RedCarpets[1]) { At = new(Landing, 0.045f, -5.7f) },
        new Seat(ParkingPlaces.Select(place => new Scenery(Furniture.CloudBerth) { At = place })) { Furnishes = BuildUnitId.VIPCarriageNumber },
    ];
}
