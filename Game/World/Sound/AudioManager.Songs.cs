namespace Game;

// Each world has music of its own for every part of the day.
public sealed partial class AudioManager
{
    public static Clip ChooseCurSceneBgm() => GameManager.Instance.WorldId switch
    {
        _ when IsBrowsing() => Music.Waltz,
        _ when FindShow() is { } show => show.Song,
        Worlds.Harvest => Choose(Music.Harvest, Music.HarvestAfternoon, Music.HarvestNight),
        Worlds.Bright => Choose(Music.Bright, Music.BrightAfternoon, Music.BrightNight),
        Worlds.Ember => Choose(Music.Ember, Music.EmberAfternoon, Music.EmberNight),
        _ => Choose(Music.Snow, Music.SnowAfternoon, Music.SnowNight),
    };

    private static Clip Choose(params ReadOnlySpan<Clip> tunes) => tunes[(int)GameTimeCtrl.Instance.Part];

    private static bool IsBrowsing() =>
        !UIManager.IsNull() && (UIManager.IsOpen<ShopPanel>() || UIManager.IsOpen<CollectionPanel>());
}
