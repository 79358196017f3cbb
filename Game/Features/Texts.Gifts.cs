namespace Game;

// What is said of gifts that are for sale, and of features that are new.
public static partial class Texts
{
    public static Phrase MeetBell() => Say("Meet_Bell");
    public static Phrase MeetChests() => Say("Meet_Chests");
    public static Phrase MeetAlbum() => Say("Meet_Album");
    public static Phrase MeetMayor() => Say("Meet_Mayor");
    public static Phrase MeetOrders() => Say("Meet_Orders");
    public static Phrase MeetHandbook() => Say("Meet_Handbook");
    public static Phrase MeetWheel() => Say("Meet_Wheel");
    public static Phrase MeetPig() => Say("Meet_Pig");
    public static Phrase MeetSavings() => Say("Meet_Savings");

    public static Phrase GiftForAll() => Say("Gifts_ForAll");
    public static Phrase GiftsInAll() => Say("Gifts_InAll");
    public static Phrase GiftsAtOnce() => Say("Gifts_AtOnce");
}
