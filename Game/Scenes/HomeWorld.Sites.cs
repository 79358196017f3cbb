namespace Game;

// Where everything stands. Doors look to -Z: those of the first row onto the first street, those of the second row onto the second one.
public sealed partial class HomeWorld : IGrounds
{
    private const float FirstStreet = -1, SecondStreet = -26, ThirdStreet = 20, WestCrossing = -17, EastCrossing = 13, Lane = 2;

    private static readonly Vector3
        ReceptionSite = new(-30, 0, 10),
        ChurchSite = new(-8, 0, 10),
        CanteenSite = new(15, 0, 10),
        GiftSite = new(27, 0, -14),
        DormitorySite = new(-27, 0, -15),
        FarmSite = new(-2, 0, -16);

    /// <summary>What is built, with room for the walls.</summary>
    private static readonly (Vector3 Middle, float Width, float Depth)[] Rooms =
        [(ReceptionSite, 17, 12), (ChurchSite, 13, 12), (CanteenSite, 18, 13), (GiftSite, 9, 7), (DormitorySite, 15, 11), (FarmSite, 18, 12)];

    private static readonly Site[] AllSites = [.. BuildingFacts.All.Select(building => building.Site).OfType<Site>()];

    /// <summary>The building sites of this world.</summary>
    private static IEnumerable<Site> Sites => BuildingFacts.Here.Select(building => building.Site).OfType<Site>();

    private static bool HasFarm => BuildingFacts.Of(BuildUnitId.Farm).IsIn(Theme.Now);

    /// <summary>Ground beside buildings that they use, as the terrace of the canteen and the lawn before the reception.</summary>
    private static readonly Area[] Yards =
    [
        new(24, 28.4f, 4.5f, 9), new(-34, -29, -8.8f, -3.6f),
        .. from site in AllSites from yard in site.Yards let at = site.Middle select new Area(at.X + yard.Left, at.X + yard.Right, at.Z + yard.Near,
            at.Z + yard.Far),
    ];

    /// <summary>The lawn before the reception, where visitors from the sky come down.</summary>
    public static readonly Vector3 Landing = new(-31.5f, 0, -6.2f);

    /// <summary>Spots in the grass beside the two long streets, between the lamps, where no tree hides them.</summary>
    public static IEnumerable<Vector3> Verges
    {
        get
        {
            var trees = Trees(new Random(Seed));
            foreach (var street in Streets.Take(2))
                for (float x = street.Left + 4 + LampDistance / 2; x < street.Right - 4; x += LampDistance)
                    foreach (float z in (float[])[street.Near - 0.8f, street.Far + 0.8f])
                        if (IsFree(new(x, 0, z), 0.6f) && !IsShortCut(x) && !trees.Any(tree => Hides(tree, new(x, 0, z)))) yield return new(x, -0.1f, z);
        }
    }

    // Everybody cuts across the grass on his way to these two.
    private static bool IsShortCut(float x) => MathF.Abs(x - ReceptionSite.X) < 6 || MathF.Abs(x - GiftSite.X) < 6;

    /// <summary>Beyond the edge of the ground, where the carriages of noble guests wait, and where they fly low. Nothing tall grows there.</summary>
    public static readonly Area[] Skyways = [new(-48, -20, 38, 66), new(-84, -54, 15.5f, 22)];

    private static readonly Area Island = new(-54, 50, -36, 38);

    /// <summary>Where families come in.</summary>
    public static readonly Vector3 WestGate = new(Island.Left + 1.5f, 0, FirstStreet);

    /// <summary>Everything that is paved.</summary>
    private static readonly Area[] Streets =
    [
        new(Island.Left, Island.Right, FirstStreet - Lane, FirstStreet + Lane),
        new(-48, Island.Right, SecondStreet - Lane, SecondStreet + Lane),
        new(-21, 38, ThirdStreet - 1, ThirdStreet + 1),
        new(Island.Left, -21, ThirdStreet - 3, ThirdStreet + 1), // carriages come on its near side and go on the other
        new(WestCrossing - Lane, WestCrossing + Lane, SecondStreet + Lane, FirstStreet - Lane),
        new(EastCrossing - Lane, EastCrossing + Lane, SecondStreet + Lane, FirstStreet - Lane),
        new(WestCrossing - 1, WestCrossing + 1, FirstStreet + Lane, ThirdStreet - 1),
        new(ChurchSite.X - 11, CanteenSite.X + 6, FirstStreet + Lane, 4), // where families queue between church and canteen
        .. Rooms.Where(room => room.Middle != ChurchSite && room.Middle != CanteenSite).Select(room => ToDoor(room.Middle, room.Depth)),
        .. AllSites.Where(site => site.Middle.Z < ThirdStreet).Select(site => ToDoor(site.Middle, site.Depth)),
    ];

    // Paving may reach half a step under a building.
    public bool HasRoomFor(Area plot) => Island.Holds(plot) && !Theme.Now.Clearings.Any(plot.Overlaps)
        && !Streets.Any(Area.Around(plot.Middle, plot.Width - 1, plot.Depth - 1).Overlaps);

    private static Area ToDoor(Vector3 room, float depth)
    {
        float street = room.Z > FirstStreet ? FirstStreet : SecondStreet;
        return new(room.X - 1.5f, room.X + 1.5f, street + Lane, MathF.Floor(room.Z - depth / 2));
    }
}
