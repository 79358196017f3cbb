namespace Game;

// Films and what they bring.
public static partial class Texts
{
    public static Phrase FilmTitle() => Say("Film_Title");
    public static Phrase FilmIsPlaceholder() => Say("Film_Placeholder");
    public static Phrase FilmLeftEarly() => Say("Film_LeftEarly");
    public static Phrase FilmReward(float seconds) => Say("Film_Reward", $"{MathF.Ceiling(seconds)}");
    public static Phrase FilmGoesOn(float seconds) => Say("Film_GoesOn", $"{MathF.Ceiling(seconds)}");

    public static Phrase FilmBreak() => Say("InterstitialPanel_Title");
    public static Phrase FilmBreakReward() => Say("InterstitialPanel_Des");
    public static Phrase FilmStarts(float seconds) => Say("InterstitialPanel_AutoTime", $"{seconds}");

    public static Phrase NoFilmYet() => Say("Toast_NoAdsYet");
    public static Phrase FilmFailed() => Say("Toast_ADS_REWARD_FAIL");
    public static Phrase FilmWatched() => Say("Toast_ADS_REWARD_SUCCESSCE");
    public static Phrase FilmForTicket() => Say("Toast_TicketReward");
    public static Phrase FilmNotNeeded() => Say("Toast_NoAdsReward");
}
