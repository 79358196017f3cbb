namespace Game;

// What an event offers for films and diamonds.
public static partial class Texts
{
    public static Phrase EventSumTitle(ResourcesType gives) => Say($"EventSum_{gives}");
    public static Phrase EventSumExplained(EventFilm film) =>
        film.Gives == ResourcesType.Money ? Say("EventSum_MoneyExplained", $"{film.Minutes}") : Say("EventSum_ActivityDirectorExpExplained");
    public static Phrase EventPigEats() => Say("EventPig_Eats");
    public static Phrase EventPigHolds(int tokens) => Say("EventPig_Holds", $"{tokens}");
    public static Phrase EventPigHammer() => Say("EventPig_Hammer");
    public static Phrase EventPigBreaks() => Say("EventPig_Breaks");
}
