namespace Game;

// What it earns in a minute: how many come, how many of them find a place, and what they pay there. It is worked out from levels, not measured.
// The ratios of a star level mend what a world does differently.
public abstract partial class BuildingFacts
{
    protected const int FamilySize = 3;

    /// <summary>A building that is locked or missing earns nothing.</summary>
    public Currency Income => IsOpen ? Sources.Aggregate(new Currency(), (sum, source) => sum + source.Income) : new Currency();

    /// <summary>Where its income comes from.</summary>
    public virtual (string What, Currency Income)[] Sources => [(Name, Minute)];

    public bool IsOpen => UpgradeManager.Instance.GetBuildUnlock(Id);

    /// <summary>What it earns while it is open, if there is but one source.</summary>
    protected virtual Currency Minute => new();

    protected static StarLevelRelationConfig Ratios => GameManager.Instance.StarRelationData;

    /// <summary>What visitors bring in a minute. They take the first free place, and each place serves only so many of them.</summary>
    protected static Currency Fill(IEnumerable<Currency> places, float each, float coming)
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

    /// <summary>What the open places of a kind pay.</summary>
    protected static Currency[] Pays(UnitType type) =>
        [.. BuildUnitId.GetUnitList((int)type).Where(place => UpgradeManager.Instance.GetUnitLevel(place) > 0).Select(Pay)];

    /// <summary>What each place pays, in the order in which visitors choose.</summary>
    protected static IEnumerable<Currency> FromTheFinest(UnitType type) => Pays(type).OrderDescending();

    protected static Currency Pay(int unit) => UpgradeManager.Instance.GetIncome(unit, false, CharacterType.None);

    /// <summary>What a unit does, which is nothing before its building stands.</summary>
    protected static float Effect(int unit) => Of(BuildUnitId.GetBuildingId(unit)).IsOpen ? UpgradeManager.Instance.GetUnitEffect(unit) : 0;

    protected static float PerMinute(int unit, float pause = 0) => 60 / (UpgradeManager.Instance.GetUnitTime(unit, false, false) + pause);
}
