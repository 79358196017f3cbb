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
        (Id, Name) = (row.Id, row.Name);
        bonusType = row.SkillType == nameof(SkillType.UpgradeCost) ? BonusType.Except : row.BonusType; // a price is divided, or it would rise
        targets = G.dc.gsd.activityData.GetCategoryName(row.SkillType) is { Length: > 0 } names ? names : [row.SkillType];
        ladder = new($"{ActivitySave.SkillLevel}{Id}", levels.ChargeDatas, level => level.UpgradeCost)
        {
            Pays = levels.UpgradeResType,
            Raised = level =>
            {
                Apply();
                Stage.Current.News.Tell(new SkillRaised(Id, level));
            },
        };
        Offer = ladder.MakeOffer(Icons.Find(row.Icon)!, () => Texts.Of(Name), level => $"x{ValueOf(level)}", () => UpgradeBtnClick()) with
        {
            Now = () => Texts.SkillDoes(row.Des, ValueOf(ladder.Row)),
        };
        foreach (string target in targets) EventAttributeMgr.Instance.AddAttribute(target, new Currency());
        Apply();
    }

    public int Id { get; }

    /// <summary>The key of its name.</summary>
    public string Name { get; }

    public int Curlevel => ladder.Level;
    public bool IsEnough => ladder.CanBuy;

    /// <summary>What it does and will do, and the button for its next level.</summary>
    public LevelOffer Offer { get; }

    /// <summary>Buys the next level.</summary>
    public bool UpgradeBtnClick() => ladder.Buy("ActivitySkillUpgrade");

    private static float ValueOf(SkillUpgradeChargeData level) => new Currency(level.value, "/").GetValueFloat();

    private void Apply()
    {
        float value = ValueOf(ladder.Row);
        foreach (string target in targets) EventAttributeMgr.Instance.UpdateAttributeValue(target, "Skill", value, bonusType);
    }
}
