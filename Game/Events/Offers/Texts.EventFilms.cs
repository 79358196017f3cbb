namespace Game;

// What an event offers for films and diamonds.
public static partial class Texts
{
    public static Phrase EventSumTitle(ResourcesType gives) => Say($"EventSum_{gives}");
    public static Phrase EventSumExplained(EventFilm film) => Say($"EventSum_{film.Gives}Explained", $"{film.Minutes}");

    /// <summary>The lottery's bonus is a time, and all others multiply something.</summary>
    public static Phrase WheelBrings(ResourcesData bonus, string words) => bonus.GetResourcesType() == ResourcesType.ActLotterySkillBook
        ? Say(words, $"{bonus.GetResourcesCurrency().GetValueInt() / 3600}")
        : Say(words, $"{bonus.GetResourcesCurrency().GetValueFloat():0.##}");

    public static Phrase EventPigEats(int room) => Say("EventPig_Eats", $"{room}");
    public static Phrase EventPigHolds(int tokens) => Say("EventPig_Holds", $"{tokens}");
    public static Phrase EventPigHammer() => Say("EventPig_Hammer");
    public static Phrase EventPigBreaks() => Say("EventPig_Breaks");
}
