namespace Game;

/// <summary>Every building that a tour visits has a point where that kind of visitor arrives.</summary>
public sealed class EntrancesFitTheTours : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        foreach (var building in scene.Buildings)
        {
            var entrance = building.Entrance;
            foreach (var kind in (CharacterType[])[CharacterType.Civilian, CharacterType.VIP, CharacterType.patient])
                if (NunsPathManager.Visits(kind, building.unitId) && Begins(scene, kind) && entrance?.PointOf(kind) is null)
                    yield return $"{building.Node.Name} has no entrance for the kind {kind}.";
            if (building.unitId is BuildUnitId.Dormitory or BuildUnitId.Reception && entrance?.Point is null)
                yield return $"{building.Node.Name} has no entrance for nuns.";
        }
    }

    // Nobody tours a world where that tour cannot begin.
    private static bool Begins(BuiltScene scene, CharacterType kind) => scene.Building(NunsPathManager.FirstOf(kind)) is not null;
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
