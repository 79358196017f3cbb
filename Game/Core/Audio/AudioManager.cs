namespace Game;

/// <summary>Plays the music of the world, and the effects, few enough of them that they do not pile up.</summary>
public sealed partial class AudioManager : SingleInstance<AudioManager>
{
    private const float FadeSeconds = 1.2f, ChimeSeconds = 2.2f;

    private static readonly Clip[] AlwaysHeard = [Sounds.Star, Sounds.Enlarged, Sounds.StarLevel, Sounds.EpicCard, Sounds.Morning, Sounds.Night];

    private readonly AudioSource srcBgm = new(), srcSfx = new();
    private bool isClosed, canPlay;
    private float timeStamp = -1;
    private double hushedUntil;

    public AudioManager()
    {
        Node.Survives = true;
        Children = [srcBgm, srcSfx];
    }

    /// <summary>The music that is on. The world that runs chooses it; before the first one there is none.</summary>
    public Clip? Song { get => srcBgm.Clip; set => srcBgm.Clip = value; }

    /// <summary>Plays the music, unless the player has switched it off.</summary>
    public void PlayBgm()
    {
        if (Keys.Bgm.Value) srcBgm.Play();
        else srcBgm.Pause();
        Mute();
    }

    /// <summary>Lets the game be heard again after an advertisement.</summary>
    public void OpenAudio() => SetClosed(false);

    /// <summary>Silences the game while an advertisement plays.</summary>
    public void CloseAudio() => SetClosed(true);

    /// <summary>Plays an effect, unless another was begun just now. The star, great moments and what rings the day in and out are always heard.</summary>
    public void PlaySfx(Clip clip, float delay = 0)
    {
        if (!Keys.Audio.Value || (!canPlay && !AlwaysHeard.Contains(clip))) return;
        canPlay = false;
        timeStamp = 0;
        Play(clip, delay);
    }

    /// <summary>Plays an effect of the world, which is heard only where it is seen.</summary>
    public void PlaySfx_ScreenInside(Clip clip, Vector3 pos)
    {
        if (Keys.Audio.Value && Tovik.IsInViewport(pos)) Play(clip);
    }

    /// <summary>Plays a chime between two tunes: the one has ended when it sounds, and the next waits for its end.</summary>
    public void PlayBetweenTunes(Clip chime)
    {
        if (!Keys.Audio.Value) return;
        hushedUntil = Stage.Clock.Real.Now + FadeSeconds + ChimeSeconds;
        PlaySfx(chime, FadeSeconds);
    }

    // The first effect waits until the first music has played for a second, all others about three frames after the one before.
    protected override void OnUpdate()
    {
        Mute();
        if (canPlay || Song is null) return;
        if (timeStamp < 2 * Delta) timeStamp += Delta;
        else canPlay = true;
    }

    private void Play(Clip clip, float delay = 0)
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
