using System.Text.Json.Serialization;

namespace Game;

/// <summary>Something in a building that is bought and then rises level by level.</summary>
public sealed class UnitData
{
    [RowKey] public int UnitId;
    public int UnitTypeId, UnitUpgradeDataId, UnitUpgradeLimitId, UnitEvolveLimitId;

    /// <summary>What has to be reached before it is shown at all.</summary>
    public UnitUIShowNeed UnitShowNeedPre;
    public int UnitShowNeedId, UnitShowNeedValue;

    public ResourcesType UnlockCostType = ResourcesType.Money;
    public string UnlockCostValue = "0";

    /// <summary>The building or unit whose level opens it; -1 for none.</summary>
    public int UnlockUnitId = -1;
    public int UnlockUnitValue;

    public bool NeedNameNumber, NeedIconNameNumber;
    public string ChangeIconName = "";
    [LanguageKey] public string ChangeDesName = "";

    /// <summary>Units, or types of units, whose income this one adds to.</summary>
    public int[] AddIncomeUnitList = [];

    private ResourcesData? cost;

    [JsonIgnore] public ResourcesData UnlockResouce => cost ??= new(UnlockCostType, UnlockCostValue);
    [JsonIgnore] public bool IsInitUnlock => UnlockUnitId == -1 && UnlockResouce.GetResourcesCurrency() == new Currency();
}

public enum UnitUIShowNeed
{
    None,
    BuildLevel,
    UnitLevel,
    StarNumber,
    UnitType,
}

/// <summary>Pictures and language keys of a type of units. Where there is none for a locked or evolved one, the plain one does.</summary>
public sealed class UnitTypeData : IJsonOnDeserialized
{
    [RowKey] public int UnitTypeId;
    public string Icon = "", Lock_Icon = "";
    [LanguageKey] public string Name_LanguageId = "", Des_LanguageId = "", Lock_Name_LanguageId = "", Lock_Des_LanguageId = "", Evolve_Des_LanguageId = "";

    void IJsonOnDeserialized.OnDeserialized()
    {
        if (Lock_Icon == "") Lock_Icon = Icon;
        if (Lock_Name_LanguageId == "") Lock_Name_LanguageId = Name_LanguageId;
        if (Lock_Des_LanguageId == "") Lock_Des_LanguageId = Des_LanguageId;
        if (Evolve_Des_LanguageId == "") Evolve_Des_LanguageId = Des_LanguageId;
    }
}
