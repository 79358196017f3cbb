namespace Game;

// What is said about the race.
public static partial class Texts
{
    public static Phrase RaceTitle() => Say("Race_Title");
    public static Phrase RaceRules() => Say("Race_Rules");
    public static Phrase JoinRace() => Say("Race_Join");
    public static Phrase DrawIsStep() => Say("Race_Step");
    public static Phrase You() => Say("Race_You");
}
