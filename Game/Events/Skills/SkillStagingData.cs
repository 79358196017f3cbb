namespace Game;

/// <summary>What a skill can change besides the things that a category of the event names.</summary>
public enum SkillType
{
    /// <summary>Everything that is bought becomes cheaper.</summary>
    UpgradeCost,

    DirectorExp,
    VehicleLoad,
}

/// <summary>A skill of an event and how far the player has come with it. It changes attributes, by the bonus that its level is worth.</summary>
public sealed class SkillStagingData
{
    private readonly Ladder<SkillUpgradeChargeData> ladder;
    private readonly BonusType bonusType;
    private readonly string[] targets;

    public SkillStagingData(SkillData row, SkillUpgradeData levels)
    {
        (Id, Name, Des, Icon) = (row.Id, row.Name, row.Des, row.Icon);
        bonusType = row.SkillType == nameof(SkillType.UpgradeCost) ? BonusType.Except : row.BonusType; // a price is divided, or it would rise
        targets = GameManager.Instance.GetCategoryName(row.SkillType) is { Length: > 0 } names ? names : [row.SkillType];
        ladder = new($"{ActivitySave.SkillLevel}{Id}", levels.ChargeDatas, level => level.UpgradeCost)
        {
            Pays = levels.UpgradeResType,
            Raised = level =>
            {
                Apply();
                Stage.Current.News.Tell(new SkillRaised(Id, level));
            },
        };
        foreach (string target in targets) EventAttributeMgr.Instance.AddAttribute(target, new Currency());
        Apply();
    }

    public int Id { get; }

    /// <summary>The keys of its name and of what it does.</summary>
    public string Name { get; }

    public string Des { get; }
    public string Icon { get; }
    public int Curlevel => ladder.Level;
    public bool IsMax => ladder.IsComplete;
    public bool IsEnough => ladder.CanBuy;
    public ResourcesData UpgradeCost => ladder.Price;

    /// <summary>Buys the next level.</summary>
    public bool UpgradeBtnClick() => ladder.Buy("ActivitySkillUpgrade");

    private void Apply()
    {
        float value = new Currency(ladder.Row.value, "/").GetValueFloat();
        foreach (string target in targets) EventAttributeMgr.Instance.UpdateAttributeValue(target, "Skill", value, bonusType);
    }
}
