namespace Tables;

/// <summary>The windows of the daily gift are those of one week.</summary>
public sealed class WeeksHaveSevenGifts : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<GameData>()
        from week in table.Table.dailyLoginData.dailyLoginWeekData
        where week.dailyReward.Length != DailyLoginManager.cycle || Array.Exists(week.dailyReward, gift => gift.name == ResourcesType.None || gift.reward <= 0)
        select $"{table.Name}: week {week.id} does not have a gift for every day.";
}
