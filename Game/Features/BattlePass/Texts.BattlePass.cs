namespace Game;

// What is said of the pass.
public static partial class Texts
{
    public static Phrase SeasonPass() => Say("Pass_Title");
    public static Phrase PassTasks() => Say("Pass_Tasks");
    public static Phrase PassLevelReached(int level) => Say("Pass_Level", $"{level}");
    public static Phrase NextPassLevel() => Say("Pass_Next");
    public static Phrase TasksOfDay() => Say("Pass_Today");
    public static Phrase TasksOfWeek() => Say("Pass_ThisWeek");
    public static Phrase NameOf(PassTrack track) => Of($"Pass_{track}");
}
