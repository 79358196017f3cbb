namespace Game;

// What is said on the way to the moon.
public static partial class Texts
{
    public static Phrase GoatGoesUp() => Say("Balloon_Title");
    public static Phrase ForEachTask() => Say("Balloon_Task");
    public static Phrase ForEachDiamond() => Say("Balloon_Diamond");
}
