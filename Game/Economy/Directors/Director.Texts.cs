namespace Game;

// What is said of him.
public sealed partial class Director
{
    public DirectorLook Look => DirectorLooks.Of(directorData.id);
    public string Name => Texts.Of(directorData.NamdLanguageId);

    public DirectorView View => field ??= new(Look, () => Name, () => level, IsCanUpGrade)
    {
        Leads = directorData.OnBuildId > 0 ? Icons.Find(BuildingFacts.Of(directorData.OnBuildId).Name) : Icons.Person,
        Foot = () => new CardsHeld(this),
    };

    /// <summary>What has to happen before he can be hired.</summary>
    public Phrase GetUnlockStr() => directorData switch
    {
        { employType: ManagerEmployType.RouletteIncomeManager } => Texts.WonAtTheWheel(),
        { employType: ManagerEmployType.ShopOfflineManager or ManagerEmployType.ShopIncomeManager } => Texts.SoldInTheShop(),
        _ when !IsBuildingOpen() => Texts.NeedsLevel(Texts.Of($"Building_{directorData.OnBuildId}"), 1),
        _ => Texts.NeedsStarLevel(directorData.employCondition),
    };

    /// <summary>What one of his effects is good for.</summary>
    public Phrase GetEffectName(int index) =>
        directorData.effect[index] == DirectorEffectType.Normal ? HelpedName : Texts.Of($"DirectorEffect_{directorData.effect[index]}");

    /// <summary>All that the next level brings, a line each.</summary>
    public string SayEffects() =>
        string.Join('\n', directorData.effect.Select((_, i) => $"{GetEffectName(i).ToString()}: {GetEffectValue(i, level + 1).ToString()}"));

    /// <summary>How much of it there is at a level.</summary>
    public Phrase GetEffectValue(int index, int atLevel)
    {
        var type = directorData.effect[index];
        int value = directorData.directorUpgradeData[Math.Clamp(atLevel, 1, LastLevel) - 1].effectValues[index];
        if (type == DirectorEffectType.OfflineTime) return Texts.MoreMinutes(value);
        if (type == DirectorEffectType.ReceptionAutoNewCivilian) return Texts.Seconds(MathF.Round(G.dc.gsd.civilianCD.cd * (1 - value / 10000f)));
        if (IsWhole(type)) return $"+{value}";
        return Texts.Percent($"{(IsTime(type) ? -value : value) / 100f:+0.#;−0.#}");
    }

    public Picture GetEffectIcon(int index) => directorData.effect[index] switch
    {
        DirectorEffectType.Normal => Icons.Find(UpgradeManager.Instance.UnitDic.GetValueOrDefault(HelpedUnit)?.Icon ?? "") ?? Icons.Income,
        DirectorEffectType.CivilianIncome or DirectorEffectType.VIPIncome or DirectorEffectType.RouletteDirectorIncome => Icons.Income,
        DirectorEffectType.TipsAndCollectionMoney or DirectorEffectType.AdsAddMoney => Icons.Of(ResourcesType.Money),
        DirectorEffectType.NunPhysicalStrength => Icons.Heart,
        DirectorEffectType.ReceptionAutoNewCivilian or DirectorEffectType.ReceptionNewCivilianMore => Icons.Bell,
        DirectorEffectType.DriveAwayMice => Icons.Rat,
        _ => Icons.Clock,
    };

    // Values tell by how much it becomes less; of patience there is to be more.
    private bool IsTime(DirectorEffectType type) =>
        type is DirectorEffectType.CanteenEatTakeTime or DirectorEffectType.VIPCreatTime or DirectorEffectType.ReceptionWaitTime
        || (type == DirectorEffectType.Normal && UpgradeManager.Instance.GetUnitChargeType(HelpedUnit) == UpgradeChargeType.Time);

    // The first of those that he helps stands for all.
    private int HelpedUnit => BuildUnitId.GetUnitList(directorData.EffectUnitId[0])[0];

    // Of numbered units he helps one, or all without a number.
    private string HelpedName =>
        Texts.Of($"Unit_{HelpedUnit / 100}").Replace("{0}", HelpedUnit == directorData.EffectUnitId[0] ? $"{HelpedUnit % 100}" : "").TrimEnd();
}
