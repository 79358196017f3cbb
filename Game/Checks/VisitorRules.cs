namespace Game;

/// <summary>Every building that a tour visits has a point where that kind of visitor arrives, and every other one has none.</summary>
public sealed class EntrancesFitTheTours : SceneRule
{
    private static readonly CharacterType[] Visitors = [CharacterType.Civilian, CharacterType.VIP, CharacterType.patient, CharacterType.Soldier];

    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        foreach (var building in scene.Buildings)
        {
            var entrance = building.Entrance;
            bool isForNuns = building.unitId is BuildUnitId.Dormitory or BuildUnitId.Reception;
            if (entrance is not null && !isForNuns && !Visitors.Any(kind => NunsPathManager.Visits(kind, building.unitId)))
                yield return $"{building.Node.Name} has an entrance, and no tour leads there.";
            foreach (var kind in Visitors.Take(3))
                if (NunsPathManager.Visits(kind, building.unitId) && Begins(scene, kind) && entrance?.PointOf(kind) is null)
                    yield return $"{building.Node.Name} has no entrance for the kind {kind}.";
            if (isForNuns && entrance?.Point is null)
                yield return $"{building.Node.Name} has no entrance for nuns.";
        }
    }

    // Nobody tours a world where that tour cannot begin.
    private static bool Begins(BuiltScene scene, CharacterType kind) => scene.Building(NunsPathManager.FirstOf(kind)) is not null;
}

/// <summary>Reception, church and canteen hand a family to one another with its nun, and the gift shop parts it: nobody fits between or after them.</summary>
public sealed class FamiliesKeepTheirOrder : SceneRule
{
    private static readonly int[] First = [BuildUnitId.Reception, BuildUnitId.Churches, BuildUnitId.Canteen];

    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        var tour = NunsPathManager.GetTour(CharacterType.Civilian);
        if (!tour.Take(First.Length).SequenceEqual(First) || tour[^1] != BuildUnitId.GiftReception)
            yield return $"Families go by {string.Join(", ", tour)}: the turn of any further building lies between canteen and gift shop.";
    }
}

/// <summary>People can stand where they arrive.</summary>
public sealed class EntrancesAreOpenGround : SceneRule
{
    private const float Reach = 0.3f;

    public override IEnumerable<string> FindFaults(BuiltScene scene) =>
        from entrance in scene.All<Entrance>()
        from point in entrance.Points
        where Stage.Current.NavMesh.Nearest(point, Reach) is null
        select $"Something stands in the entrance of {entrance.Node.Parent?.Name} at {point}.";
}

/// <summary>Everybody who gives up or has finished finds the way out, from every line of the reception too.</summary>
public sealed class WaysLeadOut : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        if (scene.Building(BuildUnitId.Reception) is null) yield break;
        var ways = scene.All<NunsPathManager>().FirstOrDefault();
        if (ways is not { CivilianOutPath.Children.Count: > 0 }) yield return "CivilianOutPath leads nowhere.";
        if (ways is not { CivilianReceptionMaxOut.Children.Count: > 0 }) yield return "CivilianReceptionMaxOut leads nowhere.";
        int lines = scene.All<ReceptionSeat>().Count();
        int outs = ways?.CivilianReceptionOut.Count(way => way.Children.Count > 0) ?? 0;
        if (outs < lines) yield return $"{lines} lines of the reception have {outs} ways out.";
    }
}

/// <summary>Hand-placed ways are walked and driven in straight lines, so nothing may stand on them. What leads up is a stair.</summary>
public sealed class WaysAreOpen : SceneRule
{
    private const float Reach = 0.4f, Step = 0.1f; // one may pass close to a thing

    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        // What stands there until it is bought goes then.
        Node[] closed =
        [
            .. scene.Buildings.Where(building => !building.unlock),
            .. scene.Buildings.SelectMany(building => building.units).Where(unit => UpgradeManager.Instance.GetUnitLevel(unit.unitId) == 0),
        ];
        foreach (var way in scene.All<LinePath>().Where(way => !closed.Any(way.Node.IsBelow)))
        {
            var points = way.GetPath();
            foreach (var (from, to) in points.Zip(points.Skip(1)))
                if (from.Y == 0 && to.Y == 0 && FindBarrier(from, to) is { } barrier)
                    yield return $"Something stands on a way of {way.Node.Parent?.Parent?.Name} at {barrier:0.0}.";
        }
    }

    private static Vector3? FindBarrier(Vector3 from, Vector3 to)
    {
        int steps = (int)(Vector3.Distance(from, to) / Step) + 1;
        for (int i = 0; i <= steps; i++)
        {
            var point = Vector3.Lerp(from, to, (float)i / steps);
            if (Stage.Current.NavMesh.Nearest(point, Reach) is null) return point;
        }
        return null;
    }
}
