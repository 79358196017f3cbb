namespace Game;

// What is said about directors.
public static partial class Texts
{
    public static Phrase AllDirectors() => Say("DirectorPanel_All");
    public static Phrase DirectorsOfNoBuilding() => Say("Text_Other");
    public static Phrase MoreCards() => Say("Text_GetMoreManager");
    public static Phrase Hire() => Say("Button_Hire");
    public static Phrase LevelUp() => Say("Button_LevelUp");
    public static Phrase CardsHeld(int held, int needed) => Say("DirectorUpgardePanel_Cards", $"{held}", $"{needed}");
    public static Phrase BestOfAll() => Say("DirectorUpgardePanel_Best");
    public static Phrase CardsAreMissing() => Say("ResourceLackOfCard");
    public static Phrase WonAtTheWheel() => Say("Text_RouletteGet");
    public static Phrase SoldInTheShop() => Say("Text_ShopGet");
    public static Phrase MoreMinutes(int minutes) => Say("Text_MoreMinutes", $"{minutes}");
}
