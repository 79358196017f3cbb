namespace Game;

// The ground between the buildings, and how people come and go over it.
public sealed partial class HomeWorld
{
    private const float Beyond = 2;

    private static Node Ways => new NunsPathManager
    {
        CivilianOutPath = new LinePath(new(40, 0, SecondStreet), new(Island.Right + Beyond, 0, SecondStreet)),
        CivilianReceptionMaxOut = ReceptionOut(),
        CivilianReceptionOut = [.. Enumerable.Range(0, Reception.Lines).Select(line => ReceptionOut(Reception.BesideLine(line)))],
    };

    private static Node[] Grounds =>
    [
        .. Theme.Now.Land(Island),
        .. Streets.Select(street => Garden.Street(street, Theme.Now.Paving.Stone, Theme.Now.Paving.Kerb, IsOpen)),
        .. Planted,
        .. Ornaments,
    ];

    /// <summary>Whether a street has no kerb at a point, since one walks on there over another street or out of the world.</summary>
    private static bool IsOpen(Vector3 at) => !Island.Holds(at, 0) || Streets.Any(street => street.Holds(at, 0));

    /// <summary>From the lines to the door, and back over the street one came by, on its other side.</summary>
    private static LinePath ReceptionOut(params Vector3[] first) => new(
    [
        .. first.Concat(Reception.Doorway).Select(point => ReceptionSite + point),
        new(ReceptionSite.X - 6, 0, FirstStreet + 0.4f), new(Island.Left - Beyond, 0, FirstStreet + 0.4f),
    ]);
}
