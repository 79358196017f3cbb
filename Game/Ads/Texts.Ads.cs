namespace Game;

// Films and what they bring.
public static partial class Texts
{
    private static readonly Currency MostDigits = new(9999);

    public static Phrase FilmTitle() => Say("Film_Title");
    public static Phrase FilmIsPlaceholder() => Say("Film_Placeholder");
    public static Phrase BannerIsPlaceholder() => Say("Banner_Placeholder");
    public static Phrase FilmLeftEarly() => Say("Film_LeftEarly");
    public static Phrase FilmReward(float seconds) => Say("Film_Reward", $"{MathF.Ceiling(seconds)}");
    public static Phrase FilmGoesOn(float seconds) => Say("Film_GoesOn", $"{MathF.Ceiling(seconds)}");

    public static Phrase FilmBreak() => Say("InterstitialPanel_Title");
    public static Phrase FilmBreakReward() => Say("InterstitialPanel_Des");
    public static Phrase FilmStarts(float seconds) => Say("InterstitialPanel_AutoTime", $"{seconds}");

    public static Phrase DoubleHint() => Say("Ads_DoubleHint");
    public static Phrase FirstIsFree() => Say("Ads_DoubleGift");
    public static Phrase DoubleTitle() => Say("Ads_DoubleTitle");
    public static Phrase DoubleExplained(float minutes) => Say("Ads_Doubleexplain", $"{minutes}");
    public static Phrase DoubleLeft(float seconds, float most) => $"{TimeLeft(seconds)} / {TimeLeft(most)}";
    public static Phrase DoubleIsLongEnough() => Say("Toast_NO_DOUBLE_ADS");
    public static Phrase MoreMinutes(float minutes) => Say("Ads_MoreMinutes", $"{minutes}");
    public static Phrase PerMinute(Currency income) => $"{Whole(income)}{Of("Text_Minu")}";

    public static Phrase VisitorWithMoney() => Say("Hud_SkyVisit_Money");
    public static Phrase VisitorWithCoins() => Say("Hud_SkyVisit_Coin");
    public static Phrase VisitorWithDiamonds() => Say("Hud_SkyVisit_Diamond");
    public static Phrase PurseTitle(ResourcesType type) => Say($"Ads_{type}Title");

    public static Phrase PurseExplained(Purse purse) => purse switch
    {
        { IsBrought: false } => Say("Ads_FoundInGrass"),
        { Type: ResourcesType.Coin } => Say("Ads_Coinexplain"),
        { Type: ResourcesType.Diamond } => Say("Ads_Diamondexplain"),
        _ => Say("Ads_Moneyexplain"),
    };

    public static Phrase QuickNuns() => Say("Hud_QuickNuns");
    public static Phrase MoreGuests() => Say("Hud_MoreGuests");
    public static Phrase QuickCooks() => Say("Hud_QuickCooks");
    public static Phrase HelpLasts(float seconds) => Say("Ads_HelpLasts", TimeLeft(seconds));

    public static Phrase HelpTitle(ADSTag tag) => tag == ADSTag.None ? "" : Say($"{tag}Title");

    public static Phrase HelpExplained(ADSTag tag, int amount) => tag switch
    {
        ADSTag.Ads_MoveSpeed => Say("Ads_MoveSpeedexplain", Hundredths(G.dc.gsd.Adsratiomsg.MoveSpeedAdd),
            Hundredths(G.dc.gsd.Adsratiomsg.ReceptionEfficiency)),
        ADSTag.Ads_Hunger => Say("Ads_Hungerexplain", Hundredths(G.dc.gsd.Adsratiomsg.CanteenEfficiency)),
        ADSTag.None => "",
        _ => Say($"{tag}explain", $"{amount}"),
    };

    public static Phrase HelpThanks(Currency money) => Say("Ads_HelpThanks", Whole(money));

    /// <summary>What one gets, in two words.</summary>
    public static Phrase HelpGain(ADSTag tag, int amount) => amount > 0 ? $"+{amount}" : MoreMinutes(AdsCtrl.LastsFor(tag) / 60);

    /// <summary>A sum without the small change.</summary>
    public static Phrase Whole(Currency amount)
    {
        if (amount > MostDigits) return $"{amount:K}";
        return $"{amount:0}";
    }

    public static Phrase Gain(Currency amount) => $"+{Whole(amount)}";

    private static Phrase Hundredths(float share) => $"{share * 100:0.#}";

    public static Phrase NoFilmYet() => Say("Toast_NoAdsYet");
    public static Phrase FilmFailed() => Say("Toast_ADS_REWARD_FAIL");
    public static Phrase FilmWatched() => Say("Toast_ADS_REWARD_SUCCESSCE");
    public static Phrase FilmForTicket() => Say("Toast_TicketReward");
    public static Phrase FilmNotNeeded() => Say("Toast_NoAdsReward");
}
