namespace Game;

// What is said on the way to the moon.
public static partial class Texts
{
    public static Phrase GoatGoesUp() => Say("Balloon_Title");
    public static Phrase TaskIsWorth(int points) => Say("Balloon_Task", $"{points}");
    public static Phrase DiamondIsWorth(int points) => Say("Balloon_Diamond", $"{points}");
}
