namespace Tables;

/// <summary>Without these times carriages come without a pause, the call for visitors never rests, and an event has no day.</summary>
public sealed class WorldsKeepTheirTimes : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<GameSceneData>()
        from name in table.Name.StartsWith("ActivityData") ? FindMissing(table.Table.activityData) : FindMissing(table.Table)
        select $"{table.Name}: {name} has no time.";

    private static IEnumerable<string> FindMissing(GameSceneData table)
    {
        if (table.sceneBase.vipComeDelay <= 0) yield return nameof(table.sceneBase.vipComeDelay);
        if (table.sceneBase.vipWaitingDuration <= 0) yield return nameof(table.sceneBase.vipWaitingDuration);
        if (table.sceneBase.vipQueueDuration <= 0) yield return nameof(table.sceneBase.vipQueueDuration);
        if (table.sceneBase.vipEntertainedDuration <= 0) yield return nameof(table.sceneBase.vipEntertainedDuration);
        if (table.civilianCD.cd <= 0) yield return nameof(table.civilianCD);
    }

    private static IEnumerable<string> FindMissing(ActivityData table)
    {
        if (table.OneDayTime <= 0) yield return nameof(table.OneDayTime);
        if (table.TimeDoList.Length == 0) yield return nameof(table.TimeDoList);
    }
}
