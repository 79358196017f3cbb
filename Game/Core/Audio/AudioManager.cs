namespace Game;

/// <summary>Plays the music of the world, and the effects, few enough of them that they do not pile up.</summary>
public sealed partial class AudioManager : SingleInstance<AudioManager>
{
    private const float FadeSeconds = 1.2f, ChimeSeconds = 2.2f;

    private static readonly Clip[] AlwaysHeard = [Sounds.Star, Sounds.Enlarged, Sounds.StarLevel, Sounds.EpicCard];

    private readonly AudioSource srcBgm = new(), srcSfx = new();
    private bool isClosed, canPlay;
    private float timeStamp = -1;
    private double hushedUntil;

    public AudioManager()
    {
        Node.Survives = true;
        Children = [srcBgm, srcSfx];
    }

    /// <summary>Each has music of its own. The clock of the world sets it.</summary>
    public DayPart DayPart { get; set; }

    /// <summary>Puts on the music of the current world, which plays unless the player has switched it off.</summary>
    public void PlayBgm()
    {
        srcBgm.Clip = ChooseCurSceneBgm();
        if (Keys.Bgm.Value) srcBgm.Play();
        else srcBgm.Pause();
        Mute();
    }

    public static Clip ChooseCurSceneBgm() => GameManager.Instance.WorldId switch
    {
        _ when IsBrowsing() => Music.Waltz,
        _ when FindShow() is { } show => show.Song,
        Worlds.Harvest => Choose(Music.Harvest, Music.HarvestAfternoon, Music.HarvestNight),
        Worlds.Bright => Choose(Music.Bright, Music.BrightAfternoon, Music.BrightNight),
        Worlds.Ember => Choose(Music.Ember, Music.EmberAfternoon, Music.EmberNight),
        _ => Choose(Music.Snow, Music.SnowAfternoon, Music.SnowNight),
    };

    /// <summary>An advertisement is over.</summary>
    public void OpenAudio() => SetClosed(false);

    /// <summary>An advertisement has the ears of the player.</summary>
    public void CloseAudio() => SetClosed(true);

    /// <summary>Plays an effect, unless another was begun just now. The star and great moments are always heard.</summary>
    public void PlaySfx(Clip clip, float delay = 0)
    {
        if (!Keys.Audio.Value || (!canPlay && !AlwaysHeard.Contains(clip))) return;
        canPlay = false;
        timeStamp = 0;
        Play(clip, delay);
    }

    /// <summary>Plays an effect of the world, which is heard only where it is seen.</summary>
    public void PlaySfx_ScreenInside(Clip clip, Vector3 pos, float delay = 0)
    {
        if (Keys.Audio.Value && Tovik.IsInViewport(pos)) Play(clip, delay);
    }

    // The first effect of a world waits a second, all others about three frames after the one before.
    protected override void OnUpdate()
    {
        Mute();
        if (GameManager.IsNull()) return;
        if (srcBgm.Clip is not null) srcBgm.Clip = ChooseCurSceneBgm();
        if (canPlay) return;
        if (timeStamp < 2 * Delta) timeStamp += Delta;
        else canPlay = true;
    }

    private static Clip Choose(params ReadOnlySpan<Clip> tunes) => tunes[(int)Instance.DayPart];

    // The tune of the day has ended when it sounds, and that of the night waits for its end.
    private void Chime(Clip chime)
    {
        bool isShow = srcBgm.Clip == ChooseCurSceneBgm();
        if (!isShow) hushedUntil = Stage.Clock.Real.Now + FadeSeconds + ChimeSeconds;
        PlaySfx(chime, isShow ? 0 : FadeSeconds);
    }

    private static bool IsBrowsing() =>
        !UIManager.IsNull() && (UIManager.IsOpen<ShopPanel>() || UIManager.IsOpen<CollectionPanel>());

    private void Play(Clip clip, float delay)
    {
        Mute();
        if (delay > 0) Delay(delay, () => srcSfx.PlayOnce(clip));
        else srcSfx.PlayOnce(clip);
    }

    private void SetClosed(bool closed)
    {
        isClosed = closed;
        Mute();
    }

    // Follows the switches at any time: what is switched on is heard at once, but not over an advertisement.
    private void Mute()
    {
        srcBgm.IsMuted = isClosed || !Keys.Bgm.Value || Stage.Clock.Real.Now < hushedUntil;
        srcSfx.IsMuted = isClosed || !Keys.Audio.Value;
    }
}
