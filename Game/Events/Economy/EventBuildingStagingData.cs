namespace Game;

/// <summary>How far the player has come with a building of an event: its level, its units, who works there and what they make.</summary>
public sealed partial class EventBuildingStagingData : IOffer
{
    private const int MostPeople = 50;

    private readonly Saved<int> people, mostPeople;
    private readonly string output; // the attribute that changes how much it makes has the number of the unit that makes it

    public EventBuildingStagingData(EventBuildModleData row, EventSceneUpgradeData table)
    {
        buildModleData = row;
        curLevel = SavedLevels.Settle(SavedLevels.Key(row.BuildingId), missing: row.IsInitUnlock ? 1 : 0, row.buildUpgradeDatas.Length);
        mostPeople = new($"{ActivitySave.BuildNewPeopleNumber}{row.BuildingId}", 0);
        people = new($"{ActivitySave.BuildPeopleNumber}{row.BuildingId}", IsDormitory && row.IsInitUnlock ? 1 : 0);
        places = Array.Find(table.buildSeatData, seats => seats.Id == row.SeatLimitId)?.SeatDatas ?? [];
        UnitList = [.. row.AllUnitIdList.Select(id => new EventUnitStagingData(table.unitData.First(unit => unit.Id == id), table,
            id == row.MainUnitId ? places : []))];
        MainUnit = UnitList.First(unit => unit.UnitId == row.MainUnitId);
        people.Value = Math.Clamp(people.Value, 0, MaxPeopleNumber); // as levels, a saved number that cannot be is put right
        ConsumeData = Array.Find(G.dc.gsd.activityData.consumeDatas, recipe => recipe.BuildId == row.BuildingId) ?? new();
        output = $"{row.MainUnitId}";
        EventAttributeMgr.Instance.AddAttribute(output, new Currency());
    }

    /// <summary>The house's row in the table.</summary>
    public EventBuildModleData buildModleData { get; }

    public int BuildingId => buildModleData.BuildingId;
    public string Name => Texts.Of(buildModleData.LanguageId);
    public string IconName => buildModleData.IconName;

    /// <summary>0 while it is locked.</summary>
    public int curLevel { get; private set; }

    public bool IsUnlock => curLevel > 0;
    public int UnlockNeedStartCount => 0;

    /// <summary>Nuns live there instead of working.</summary>
    public bool IsDormitory => buildModleData.SeatLimitId == 0;

    public IReadOnlyList<EventUnitStagingData> UnitList { get; }

    /// <summary>The one that makes its goods, or has its beds.</summary>
    public EventUnitStagingData MainUnit { get; }

    /// <summary>What it makes, out of what.</summary>
    public EventCreateConsumeData ConsumeData { get; }

    public ResourcesType CreateType => G.dc.gsd.activityData.GetActivityCoin(ConsumeData.CreateStr);

    /// <summary>How many live or work there.</summary>
    public int NowPeopleNumber
    {
        get => people.Value;
        set
        {
            people.Value = Math.Clamp(value, 0, MostPeople);
            mostPeople.Value = NewNumber;
        }
    }

    /// <summary>The most who have ever lived or worked there. Places beyond that are new to the player.</summary>
    public int NewNumber => Math.Max(mostPeople.Value, people.Value);

    /// <summary>What one nun makes in a batch.</summary>
    public Currency GetCreateNumber() => EventAttributeMgr.Instance.GetValue(output, MainUnit.NowEffect) * MainUnit.NowBonus;

    /// <summary>What its director learns from a batch.</summary>
    public Currency GetDirectorExp() => EventAttributeMgr.Instance.GetValue(nameof(SkillType.DirectorExp), new(ConsumeData.DirectorExpValue, "/"));

    /// <summary>The seconds that a batch takes.</summary>
    public float GetCreateTime() => UnitList.First(unit => unit.chargeType == UpgradeChargeType.Time).NowEffect.GetValueFloat();
}
