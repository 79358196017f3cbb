namespace Game;

/// <summary>Who leads a building of an event. The more he has learnt, the more it makes, and the more nuns may work there.</summary>
public sealed partial class EventDirector
{
    private readonly EventDirectorData row;
    private readonly Ladder<EventDirectorChargeData> ladder;

    public EventDirector(EventDirectorData row, EventDirectorUpgradeData levels)
    {
        this.row = row;
        ladder = new($"{ActivitySave.A_Directore}{Id}", levels.ChargeDatas, level => level.Cost)
        {
            First = 1,
            Pays = ResourcesType.ActivityDirectorExp,
            Raised = level =>
            {
                Apply();
                Stage.Current.News.Tell(new EventDirectorRaised(Id, level));
            },
        };
        Apply();
    }

    public int Id => row.Id;
    public int BuildId => row.OnBuildId;
    public int CurLevel => ladder.Level;
    public int MaxLevel => ladder.Last;

    /// <summary>How many times as much his building makes thanks to him.</summary>
    public float NowValue => ValueOf(ladder.Row);

    /// <summary>What the next level costs.</summary>
    public ResourcesData UpgradeCost => ladder.Price;

    public bool CanUpgarde => ladder.CanBuy;

    /// <summary>Buys the next level.</summary>
    public bool UpgradeBtnClick() => ladder.Buy("ActivityDirectorUpgrade");

    private static float ValueOf(EventDirectorChargeData level) => new Currency(level.Value, "/").GetValueFloat();

    // The attribute that changes how much a building makes has the number of the unit that makes it.
    private void Apply() =>
        EventAttributeMgr.Instance.UpdateAttributeValue($"{BuildUnitId.GetMainUnit(BuildId)}", "Director", NowValue, BonusType.DoublingAndAdd);
}
