namespace Game;

/// <summary>How far the player has come with a unit of an event: its level, what it brings, and what the next one takes.</summary>
public sealed class EventUnitStagingData
{
    private readonly Ladder<ChargeData> ladder;
    private readonly EventUnitBonusData[] bonuses;
    private readonly UnitUpgrdeLimitData[] stops;
    private readonly EventUnitIconLvData[] looks;

    public EventUnitStagingData(EventUnitData row, EventSceneUpgradeData table)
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
    public ResourcesData Cost => ladder.Price;

    /// <summary>What it brings by its level alone.</summary>
    public Currency NowEffect => new(ladder.Row.value, "/");

    /// <summary>How many times as much that is worth after the levels at which it has doubled.</summary>
    public float NowBonus => bonuses.Where(bonus => bonus.level < curlevel).Aggregate(1f, (product, bonus) => product * bonus.Bonus);

    /// <summary>It waits for its building to be enlarged.</summary>
    public bool IsUpgradeLimit => Array.Exists(stops, stop => stop.level == curlevel && GameManager.Economy.GetLevel(stop.UpgradeLimitId) < stop.UpgradeLimitValue);

    /// <summary>Buys the next level.</summary>
    public bool Upgrade() => !IsUpgradeLimit && ladder.Buy("UpgradeUnit");
}
