namespace Game;

// What makes the grounds a place to linger in.
public sealed partial class HomeWorld
{
    private const float Baluster = 4;

    private static readonly Vector3[] Plazas = [new(-10.8f, 0, -6.3f), new(2.2f, 0, 11), new(6.4f, 0, -6.3f), new(-24.5f, 0, -6.3f)];

    /// <summary>Where everybody meets who belongs to no house.</summary>
    public static Vector3 Square => Plazas[0];

    private static Node[] Ornaments =>
    [
        .. Plazas.Select((plaza, i) => Garden.Plaza(plaza, Theme.Now.Centres[i % Theme.Now.Centres.Length]())),
        new Treasurer { At = Plazas[2] + Garden.OnBench, Yaw = 180 },
        new Scenery(Garden.BellTower) { At = ChurchSite + new Vector3(-5.1f, -0.1f, 7.7f) },
        .. Border(),
        .. Theme.Now.Sights(),
        Theme.Now.Air(),
    ];

    /// <summary>A fence round the ground, open where streets lead out.</summary>
    private static IEnumerable<Node> Border()
    {
        for (float x = Island.Left + Baluster / 2 + 1; x < Island.Right - 1; x += Baluster)
            foreach (float z in (float[])[Island.Near + 0.5f, Island.Far - 0.5f])
                if (!Yards.Any(yard => yard.Holds(new(x, 0, z), Baluster / 2))) yield return new Scenery(Theme.Now.Fence) { At = new(x, -0.12f, z) };
        for (float z = Island.Near + Baluster / 2 + 1; z < Island.Far - 1; z += Baluster)
            foreach (float x in (float[])[Island.Left + 0.5f, Island.Right - 0.5f])
                if (!Streets.Any(street => street.Holds(new(x, 0, z), Baluster / 2)))
                    yield return new Scenery(Theme.Now.Fence) { At = new(x, -0.12f, z), Yaw = 90 };
    }
}
