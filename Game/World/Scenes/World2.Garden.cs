namespace Game;

// What grows between the streets and the buildings.
public sealed partial class World2
{
    private const float TreeDistance = 4.2f, LampDistance = 9;

    private static Node[] Planted
    {
        get
        {
            var random = new Random(8);
            var trees = Scatter(random, TreeDistance, 1.6f).ToArray();
            var beds = Scatter(random, 6, 0.7f).ToArray();
            return
            [
                .. trees.Select((at, i) => i % 3 == 0
                    ? Blossoming(at, i, 1.1f + 0.4f * random.NextSingle())
                    : Garden.Tree(at.X, at.Z, 1.1f + 0.5f * random.NextSingle())),
                .. beds.Select((at, i) => new Scenery(i % 4 == 3 ? Garden.Bush : Garden.FlowerBed) { At = at, Yaw = 40 * i }.Node),
                .. Lamps().Select(at => Garden.Lamp(at.X, at.Z)),
                .. FutureSites.Select(site => new FutureSite(site.Building, site.Width, site.Depth) { At = site.Middle }),
                new Scenery(Garden.Gate) { At = new(Island.Left + 1.5f, 0, FirstStreet) },
                new Scenery(Garden.Gate) { At = new(Island.Right - 1.5f, 0, SecondStreet) },
                new SmallLife(beds.Where((_, i) => i % 2 == 0), trees.Where((_, i) => i % 4 == 1).Select(at => at + new Vector3(1.8f, -0.1f, -1.8f))),
            ];
        }
    }

    private static Node Blossoming(Vector3 at, int i, float size) =>
        new Scenery(Garden.BlossomTrees[i / 3 % Garden.BlossomTrees.Length]) { At = at, Yaw = 50 * i, Node = { Scale = size } };

    /// <summary>Points about so far apart, where nothing else is for some way around.</summary>
    private static IEnumerable<Vector3> Scatter(Random random, float distance, float room)
    {
        for (float x = Island.Left + 2; x < Island.Right - 1; x += distance)
            for (float z = Island.Near + 2; z < Island.Far - 1; z += distance)
            {
                var at = new Vector3(x + random.NextSingle() * distance * 0.7f, -0.1f, z + random.NextSingle() * distance * 0.7f);
                if (random.NextSingle() < 0.75f && IsFree(at, room)) yield return at;
            }
    }

    private static IEnumerable<Vector3> Lamps()
    {
        foreach (var street in Streets.Take(2))
            for (float x = street.Left + 4; x < street.Right - 2; x += LampDistance)
                foreach (float z in (float[])[street.Near - 0.5f, street.Far + 0.5f])
                    if (IsFree(new(x, 0, z), 0.3f)) yield return new(x, 0, z);
    }

    private static bool IsFree(Vector3 at, float room) => !Streets.Any(street => street.Holds(at, room))
        && !Rooms.Any(site => Area.Around(site.Middle, site.Width, site.Depth).Holds(at, room + 0.5f))
        && !FutureSites.Any(site => Area.Around(site.Middle, site.Width, site.Depth).Holds(at, room + 0.8f))
        && !Plazas.Any(plaza => Vector3.Distance(plaza, at) < room + 3.6f);
}
