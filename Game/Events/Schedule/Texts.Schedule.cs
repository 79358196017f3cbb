namespace Game;

// How an event comes and goes.
public static partial class Texts
{
    public static Phrase EventName(int world) => Of(G.dc.gd.GetEventSceneLoading(world)?.worldName ?? "");
    public static Phrase GiftsCameHome() => Say("Event_GiftsCameHome");
    public static Phrase NewMilestone() => Say("Text_Completed_New_Milestone");
    public static Phrase AllMilestones() => Say("Text_All_Completed");
}
