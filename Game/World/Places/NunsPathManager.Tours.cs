namespace Game;

// Which building follows on which.
public sealed partial class NunsPathManager
{
    /// <summary>The building that follows on one in the tour of that kind of visitor; 0 at its end. From outside the tour it begins.</summary>
    public int ShouldGotoBuild(int unitBuildId, Character character)
    {
        var tour = GetTour(character.Type);
        int next = Array.IndexOf(tour, unitBuildId) + 1;
        return next < tour.Length ? tour[next] : 0;
    }

    internal static int FirstOf(CharacterType type) => GetTour(type)[0];
    internal static bool Visits(CharacterType type, int buildingId) => GetTour(type).Contains(buildingId);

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

    internal static int[] GetTour(CharacterType type) =>
        [.. from building in BuildingFacts.Here from stop in building.Tours where Follows(type, stop.Visitor) orderby stop.Turn select building.Id];

    private static bool Follows(CharacterType type, CharacterType tour) => type switch
    {
        CharacterType.VIP or CharacterType.VIPNun => tour == CharacterType.VIP,
        CharacterType.patient => tour == CharacterType.patient,
        CharacterType.Soldier => tour is CharacterType.Civilian or CharacterType.Soldier,
        _ => tour == CharacterType.Civilian,
    };

    // The building at the end of their tour sees all others off.
    private static bool LeavesAtTheEnd(Character character) => character.Type is CharacterType.Civilian or CharacterType.patient or CharacterType.Soldier;
}
