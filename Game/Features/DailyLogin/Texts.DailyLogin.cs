namespace Game;

// What is said of the daily gift.
public static partial class Texts
{
    public static Phrase GiftADay() => Say("Gift_Title");
    public static Phrase DayOfGift(int day) => Say("Gift_Day", $"{day}");
    public static Phrase StayTheWeek() => Say("Gift_WholeWeek");
    public static Phrase OpenWindow(int day) => Say("Gift_Open", $"{day}");
    public static Phrase GiftForFilm() => Say("Gift_ForFilm");
    public static Phrase MoreGifts() => Say("Gift_ForPack");
    public static Phrase AllWindowsOpen() => Say("Gift_AllOpen");
}
