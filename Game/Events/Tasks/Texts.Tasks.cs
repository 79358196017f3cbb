namespace Game;

// What is said about the tasks of an event.
public static partial class Texts
{
    public static Phrase AllHands() => Say("FairTasks_AllHands");
    public static Phrase TasksBringMore(int percent) => Say("FairTasks_BringMore", $"{percent}");
    public static Phrase ShowTasks() => Say("FairTasks_Show");
}
