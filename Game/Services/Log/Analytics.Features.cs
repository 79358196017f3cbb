namespace Game;

// What is reported of the features by itself, mostly what they give.
public sealed partial class Analytics
{
    private const int RoundOfGifts = 1; // the thirty days come once

    private void HearFeatures()
    {
        Hear<DailyGiftTaken>(news => SDKLog.DailyGift(news.Day, news.Times));
        Hear<DayGiftTaken>(news => SDKLog.DailyLoginReward(news.Day, $"{news.Kind}", RoundOfGifts));
        Hear<PassGiftTaken>(news => SDKLog.BattlePassReward(news.Gift.Level, NameTrack(news.Gift)));
        Hear<PassTaskRewarded>(news => SDKLog.RouletteMission(news.Task.Id, news.Task.Row is null ? "Daily" : "Weely", GameTimeManager.GetActualDay()));
        Hear<WheelStarted>(news => SDKLog.RouletteReward(news.Pane, news.Times));
        Hear<FundGiftTaken>(news => SDKLog.GrowthFundReward(news.Row.Id, news.Gift == news.Row.Premium ? "Premium" : NameGift(news.Gift.NeedsFilm)));
        Hear<HandbookRewarded>(Report);
        Hear<CardLit>(news => SDKLog.PuzzleLight(news.Card, news.Theme));
        Hear<ChapterRewarded>(news => SDKLog.PuzzleChapterReward(news.Chapter));
        Hear<AlbumRewarded>(news => SDKLog.PuzzleThemeReward(news.Theme, news.Trophy));
        Hear<MergeStocked>(news => SDKLog.SDKLogOktoberfestGetWheat(news.Event, news.Times, news.Day));
        Hear<MergeSuppliesBought>(news => SDKLog.SDKLogOktoberfestBuyWheat(news.Event, news.Times));
        Hear<MergeDelivered>(news => SDKLog.SDKLogOktoberfestGetBeer(news.Event, news.Times, news.Day));
        Hear<MergeRewarded>(news => SDKLog.SDKLogOktoberfestProgressReward(news.Event, news.Reward, news.Times));
        Hear<SettingSwitched>(news => SDKLog.DesignEvent($"Setting:Switch{news.Name}:{(news.IsOn ? "on" : "off")}"));
        Hear<GameRated>(news => SDKLog.DesignEvent($"Rating:{news.Stars}"));
    }

    private static void Report(HandbookRewarded news)
    {
        if (news.Kind == CollectionType.Item) SDKLog.CollectionItemEvent(news.Step, news.Times);
        else SDKLog.CollectionNobleEvent(news.Step, news.Times);
    }

    private static string NameTrack(PassGift gift) => gift.Track == PassTrack.Free ? NameGift(gift.IsMarked) : $"{gift.Track}";
    private static string NameGift(bool isForFilm) => isForFilm ? "Ads" : "Noraml";
}
