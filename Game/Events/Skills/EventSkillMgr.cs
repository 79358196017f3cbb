namespace Game;

/// <summary>The skills of an event. They come first when it starts, since prices, loads and wages follow from them.</summary>
public sealed class EventSkillMgr : SingleInstance<EventSkillMgr>
{
    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<SkillStagingData> SkillDataList { get; private set; } = [];

    public SkillStagingData? GetSkillStagingData(int id) => SkillDataList.FirstOrDefault(skill => skill.Id == id);

    public override void Init()
    {
        var table = DataManager.ReadObject<SkillJsonData>($"ActivityData/{GameManager.Instance.WorldId}/SkillData");
        SkillDataList = [.. table.SkillDatas.Select(row => new SkillStagingData(row, table.UpgradeData.First(levels => levels.Id == row.UpgradeId)))];
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.SkillBtn, () => SkillDataList.Count(skill => skill.IsEnough));
    }
}
