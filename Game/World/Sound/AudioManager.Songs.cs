namespace Game;

// Each world has music of its own for every part of the day.
public sealed partial class AudioManager
{
    public static Clip ChooseCurSceneBgm() => GameManager.Instance.WorldId switch
    {
        _ when IsBrowsing() => Music.Waltz,
        _ when FindShow() is { } show => show.Song,
        Worlds.Harvest => Choose(Music.Harvest, Music.HarvestAfternoon, Music.HarvestEvening, Music.HarvestNight),
        Worlds.Bright => Choose(Music.Bright, Music.BrightAfternoon, Music.BrightEvening, Music.BrightNight),
        Worlds.Ember => Choose(Music.Ember, Music.EmberAfternoon, Music.EmberEvening, Music.EmberNight),
        _ => Choose(Music.Snow, Music.SnowAfternoon, Music.SnowEvening, Music.SnowNight),
    };

    // The night is so long that it has two: one until midnight, and one for those who are still up.
    private static Clip Choose(params ReadOnlySpan<Clip> tunes) =>
        GameTimeCtrl.Instance is { Part: DayPart.Night, NowDayTime: < 12 } ? tunes[^1] : tunes[(int)GameTimeCtrl.Instance.Part];

    private static bool IsBrowsing() =>
        !UIManager.IsNull() && (UIManager.IsOpen<ShopPanel>() || UIManager.IsOpen<CollectionPanel>());
}
