namespace Game;

// What the buildings reckon their income with: how many come in a minute, how many of them find a place, and what they pay there.
// Each has its own estimate beside it, in a file called "...Income.cs". The ratios of a star level mend what a world does differently.
public sealed partial class GameManager
{
    private const int FamilySize = 3;

    /// <summary>A building that is locked or missing earns nothing.</summary>
    private static Currency Estimate(BuildingType building, Currency minute, float ratio) =>
        IsOpen(building) ? minute * ratio : new Currency(0);

    private static bool IsOpen(BuildingType building) => UpgradeManager.Instance.GetBuildUnlock((int)building);

    /// <summary>What those bring who take the first place that is free. A place serves only so many of them in a minute.</summary>
    private static Currency Fill(IEnumerable<Currency> places, float each, float coming)
    {
        var sum = new Currency(0);
        foreach (var pay in places)
        {
            float served = MathF.Min(each, coming);
            sum += pay * served;
            coming -= served;
        }
        return sum;
    }

    /// <summary>What the places of a kind pay that are open.</summary>
    private static Currency[] Pays(UnitType type) =>
        [.. BuildUnitId.GetUnitList((int)type).Where(place => UpgradeManager.Instance.GetUnitLevel(place) > 0).Select(Pay)];

    /// <summary>The same in the order in which noble guests choose.</summary>
    private static IEnumerable<Currency> FromTheFinest(UnitType type) => Pays(type).OrderDescending();

    private static Currency Pay(int unit) => UpgradeManager.Instance.GetIncome(unit, false, CharacterType.None);
    private static float Effect(int unit) => UpgradeManager.Instance.GetUnitEffect(unit);
    private static float PerMinute(int unit, float pause = 0) => 60 / (UpgradeManager.Instance.GetUnitTime(unit, false, false) + pause);
}
