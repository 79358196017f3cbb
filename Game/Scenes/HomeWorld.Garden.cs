namespace Game;

// What grows between the streets and the buildings.
public sealed partial class HomeWorld
{
    private const int Seed = 8;
    private const float TreeDistance = 4.2f, LampDistance = 9;

    private static Node[] Planted
    {
        get
        {
            var (theme, random) = (Theme.Now, new Random(Seed));
            var trees = Trees(random);
            var beds = Scatter(random, 6, 0.7f).ToArray();
            return
            [
                .. trees.Select((at, i) => theme.Tree(at, i, random)),
                .. beds.Select((at, i) => new Scenery(i % 4 == 3 ? theme.Bush : theme.FlowerBed) { At = at, Yaw = 40 * i }.Node),
                .. Lamps().Select(at => new Scenery(theme.Lamp) { At = at with { Y = -0.16f } }.Node),
                .. Sites.Select(site => site.Place()),
                new Scenery(theme.Gate) { At = WestGate },
                new Scenery(theme.Gate) { At = new(Island.Right - 1.5f, 0, SecondStreet) },
                theme.Life(beds.Where((_, i) => i % 2 == 0), trees.Where((_, i) => i % 4 == 1).Select(at => at + new Vector3(1.8f, -0.1f, -1.8f))),
            ];
        }
    }

    private static Vector3[] Trees(Random random) => [.. Scatter(random, TreeDistance, 1.6f)];

    /// <summary>Whether a tree stands between a spot on the ground and the player, who looks from the near right corner.</summary>
    private static bool Hides(Vector3 tree, Vector3 at)
    {
        const float Farthest = 5, Crown = 1.5f; // from farther away it does not reach up to the spot

        float before = (tree.X - at.X - tree.Z + at.Z) / MathF.Sqrt(2), beside = (tree.X - at.X + tree.Z - at.Z) / MathF.Sqrt(2);
        return before is > 0 and < Farthest && MathF.Abs(beside) < Crown;
    }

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

    /// <summary>Whether the ground is as it has always been: nothing built, paved or laid out.</summary>
    public static bool IsWild(Vector3 at) => IsFree(at, 2);

    private static bool IsFree(Vector3 at, float room) => !Streets.Any(street => street.Holds(at, room))
        && !Rooms.Any(site => (site.Middle != FarmSite || HasFarm) && Area.Around(site.Middle, site.Width, site.Depth).Holds(at, room + 0.5f))
        && !Sites.Any(site => Area.Around(site.Middle, site.Width, site.Depth).Holds(at, room + 0.8f))
        && !Yards.Any(yard => yard.Holds(at, room))
        && !Plazas.Any(plaza => Vector3.Distance(plaza, at) < room + 3.6f)
        && !Theme.Now.Clearings.Any(place => place.Holds(at, room));
}
