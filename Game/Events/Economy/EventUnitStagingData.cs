namespace Game;

/// <summary>How far the player has come with a unit of an event: its level, what it brings, and what the next one takes.</summary>
public sealed partial class EventUnitStagingData
{
    private readonly Ladder<ChargeData> ladder;
    private readonly EventUnitBonusData[] bonuses;
    private readonly UnitUpgrdeLimitData[] stops;
    private readonly EventUnitIconLvData[] looks;

    /// <param name="places">Those that it opens for nuns.</param>
    public EventUnitStagingData(EventUnitData row, EventSceneUpgradeData table, params EventBuildSeatLimitData[] places)
    {
        var levels = table.upgradeChargeData.First(levels => levels.Id == row.UnitUpgradeDataId);
        (UnitId, chargeType) = (row.Id, levels.UnitUpgradeType);
        bonuses = Array.Find(table.unitBonus, bonus => bonus.Id == row.UnitBonusId)?.datas ?? [];
        stops = Array.Find(table.unitUpgradeLimit, limit => limit.Id == row.UnitUpgradeLimitId)?.LimitDatas ?? [];
        looks = table.iconDatas.First(icons => icons.Id == table.unitTypeDatas.First(type => type.Id == row.UnitTypeId).UnitIconId).IconNameDatas;
        ladder = new(SavedLevels.Key(row.Id), levels.chargeData, level => level.UpgradeCostValue)
        {
            First = 1,
            Pays = levels.UpgradeCostType,
            Discount = nameof(SkillType.UpgradeCost),
        };
        marks = FindMarks(places);
    }

    public int UnitId { get; }

    /// <summary>What its levels control.</summary>
    public UpgradeChargeType chargeType { get; }

    /// <summary>Which of its looks it has, counted from 0.</summary>
    public int IconIndex => Math.Max(0, Array.FindLastIndex(looks, look => look.level <= curlevel));

    public string Icon => looks[IconIndex].IconName;
    public string Name => Texts.Of(looks[IconIndex].Name);

    public int curlevel => ladder.Level;
    public bool IsMaxLevel => ladder.IsComplete;
    public int LastLevel => ladder.Last;
    public ResourcesData Cost => ladder.Price;

    /// <summary>What it brings by its level alone.</summary>
    public Currency NowEffect => ladder.Row.Amount;

    /// <summary>How many times as much that is worth after the levels at which it has doubled.</summary>
    public float NowBonus => BonusAt(curlevel);

    /// <summary>Whether the unit waits for its building to be enlarged.</summary>
    public bool IsUpgradeLimit => LimitedValue > 0;

    /// <summary>The level of the building that it waits for; 0 if it can go on.</summary>
    public int LimitedValue =>
        Array.Find(stops, stop => stop.level == curlevel && GameManager.Economy.GetLevel(stop.UpgradeLimitId) < stop.UpgradeLimitValue)?.UpgradeLimitValue ?? 0;

    /// <summary>What it brings at a level, all told.</summary>
    public Currency GetEffect(int level) => ladder.At(level).Amount * BonusAt(level);

    /// <summary>Buys the next level.</summary>
    public bool Upgrade() => !IsUpgradeLimit && ladder.Buy("UpgradeUnit");

    private float BonusAt(int level)
    {
        float product = 1;
        foreach (var bonus in bonuses)
            if (bonus.level < level) product *= bonus.Bonus;
        return product;
    }
}
