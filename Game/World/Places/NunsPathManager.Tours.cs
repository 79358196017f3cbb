namespace Game;

// Which building follows on which.
public sealed partial class NunsPathManager
{
    private static readonly int[]
        PatientBuildIndex = [BuildUnitId.MedicalRoom, BuildUnitId.Canteen, BuildUnitId.GiftReception],
        CivilianBuildIndex =
        [
            BuildUnitId.Reception, BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.Park, BuildUnitId.LiveHouse, BuildUnitId.GiftReception,
        ],
        SoldierBuildIndex =
        [
            BuildUnitId.Reception, BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.Park, BuildUnitId.LiveHouse, BuildUnitId.Arsenal,
            BuildUnitId.GiftReception,
        ],
        VIPBuildIndex =
        [
            BuildUnitId.VIPDormitory, BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.LiveHouse, BuildUnitId.Park, BuildUnitId.Library,
            BuildUnitId.VIPDormitory,
        ];

    /// <summary>The building that follows on one in the tour of that kind of visitor; 0 at its end. From outside the tour it begins.</summary>
    public int ShouldGotoBuild(int unitBuildId, Character character)
    {
        var tour = GetTour(character.Type);
        int next = Array.IndexOf(tour, unitBuildId) + 1;
        while (next < tour.Length && !IsVisited(tour[next])) next++;
        return next < tour.Length ? tour[next] : 0;
    }

    internal static int FirstOf(CharacterType type) => GetTour(type)[0];
    internal static bool Visits(CharacterType type, int buildingId) => GetTour(type).Contains(buildingId) && IsVisited(buildingId);

    /// <summary>The next open building. The guests' tour is a ring, so one lap has to be enough.</summary>
    private BuildSceneBase? FindNext(int from, Character character)
    {
        for (int i = GetTour(character.Type).Length; i > 0; i--)
        {
            from = ShouldGotoBuild(from, character);
            if (from == 0) return null;
            if (BuildManager.Instance.GetBuild(from) is { unlock: true } open) return open;
        }
        return null;
    }

    private static int[] GetTour(CharacterType type) => type switch
    {
        CharacterType.VIP or CharacterType.VIPNun => VIPBuildIndex,
        CharacterType.patient => PatientBuildIndex,
        CharacterType.Soldier => SoldierBuildIndex,
        _ => CivilianBuildIndex,
    };

    // Nobody goes to the park or the arsenal of the snowy world.
    private static bool IsVisited(int buildingId) =>
        buildingId is not (BuildUnitId.Park or BuildUnitId.Arsenal) || GameManager.Instance.WorldId is Worlds.Bright or Worlds.Ember;

    // The building at the end of their tour sees all others off.
    private static bool LeavesAtTheEnd(Character character) => character.Type is CharacterType.Civilian or CharacterType.patient or CharacterType.Soldier;
}
