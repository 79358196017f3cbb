namespace Game;

// The seasons in which things are merged. All that is not Christmas is the beer fest.
public static partial class SDKLog
{
    public static void SDKLogOktoberfestProgressReward(string name, int id, int number)
    {
        DesignEvent($"{name}:{id}:{Milestones}{(number > 0 ? $":{number}" : "")}");
        var said = InSeason(name, "oktoberfset_milestone", "christmas_milestone");
        if (number > 0) SDKTDLog(said, ("id", id), ("milestone", Milestones), ("cycle_number", number));
        else SDKTDLog(said, ("id", id), ("milestone", Milestones));
    }

    public static void SDKLogOktoberfestBuyWheat(string name, int number)
    {
        DesignEvent($"{name}:{number}");
        SDKTDLog(InSeason(name, "oktoberfset_buywheat", "christmas_buygingerbread"), ("number", number));
    }

    public static void SDKLogOktoberfestGetWheat(string name, int number, int day)
    {
        DesignEvent($"{name}:{number}:{day}");
        SDKTDLog(InSeason(name, "oktoberfset_getwheat", "christmas_getgingerbread"), ("number", number), ("day", day));
    }

    public static void SDKLogOktoberfestGetBeer(string name, int number, int day)
    {
        DesignEvent($"{name}:{number}:{day}");
        SDKTDLog(InSeason(name, "oktoberfset_getbeer", "christmas_getgift"), ("number", number), ("day", day));
    }

    private static string InSeason(string name, string autumn, string winter) => name == G.Christmas ? winter : autumn;
}
