namespace Game;

/// <summary>Plays the music of the world, and the effects, few enough of them that they do not pile up.</summary>
public sealed partial class AudioManager : SingleInstance<AudioManager>
{
    private static readonly Clip[] AlwaysHeard = [Sounds.Star, Sounds.Enlarged, Sounds.StarLevel, Sounds.EpicCard];

    private readonly AudioSource srcBgm = new(), srcSfx = new();
    private bool isClosed, canPlay;
    private float timeStamp = -1;

    public AudioManager()
    {
        Node.Survives = true;
        Children = [srcBgm, srcSfx];
    }

    /// <summary>By night other music is played. The clock of the world sets it.</summary>
    public bool IsNight { get; set; }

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
        Worlds.Harvest => Instance.IsNight ? Music.HarvestNight : Music.Harvest,
        Worlds.Bright => Instance.IsNight ? Music.BrightNight : Music.Bright,
        Worlds.Ember => Instance.IsNight ? Music.EmberNight : Music.Ember,
        _ => Instance.IsNight ? Music.SnowNight : Music.Snow,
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

    private static bool IsBrowsing() =>
        !UIManager.IsNull() && (UIManager.Instance.IsShowPanel(UIName.ShopPanel) || UIManager.Instance.IsShowPanel(UIName.CollectionPanel));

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
        srcBgm.IsMuted = isClosed || !Keys.Bgm.Value;
        srcSfx.IsMuted = isClosed || !Keys.Audio.Value;
    }
}
