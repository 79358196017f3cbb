namespace Game;

public static partial class Workbench
{
    private const int FairDays = 3, DayMinutes = 24 * 60;

    // Fairs of a server have the minute of their start as a number, and so nothing that begins now has ever been there.
    private static readonly DateTime firstNumber = new(2019, 12, 25, 1, 20, 0, DateTimeKind.Utc);

    private static EventSceneEnterManager Events => EventSceneEnterManager.Instance;
    private static DateTime ServerNow => ServerTime.Instance.NowUtc;

    private static Drawer Calendar => new("When the fair is on",
        new("Announce one", static () => Announce(beginsIn: 1)),
        new("Open one", static () => Announce(beginsIn: 0)),
        Move("Ends in a minute", endsIn: 1), Move("Ends now", endsIn: 0), Move("Rewards are gone", endsIn: -DayMinutes));

    private static void Announce(int beginsIn)
    {
        int number = (int)(ServerNow - firstNumber).TotalMinutes;
        Events.SetEventSceneData(number, number, Game.Worlds.Harvest, ServerNow.AddMinutes(beginsIn), comingSoon: beginsIn, FairDays * DayMinutes, DayMinutes,
            FairDays * DayMinutes);
    }

    private static Command Move(string name, int endsIn) => new(name, () =>
    {
        if (Events.curEventSceneData?.sceneTime is { } fair)
            Events.SetEventSceneData(fair.code, fair.id, fair.worldId, ServerNow.AddMinutes(endsIn - fair.duration), fair.comingSoon, fair.duration,
                fair.rewardEnd, fair.limitEnter);
    }) { IsPossible = static () => Events.curEventSceneData is not null };
}
