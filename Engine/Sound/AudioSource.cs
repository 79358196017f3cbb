namespace Engine;

/// <summary>Plays one long sound, and short ones over it. Without a window nobody hears it, and the game cannot tell.</summary>
public sealed class AudioSource : Component
{
    private const int MostWaiting = 8;
    private const float RepeatSeconds = 0.8f, Apart = 0.09f;

    private readonly List<(Clip Asked, Clip Played, double At)> begun = [];
    private readonly Dictionary<Clip, (int Turn, double At)> followed = [];

    /// <summary>The long sound.</summary>
    public Clip? Clip { get; set; }

    public bool IsPlaying { get; private set; }
    public bool IsMuted { get; set; }

    public void Play() => IsPlaying = true;
    public void Pause() => IsPlaying = false;

    /// <summary>Plays a short sound, over whatever is to be heard. The same at the same time follows a moment later, or many would be one loud blow.</summary>
    public void PlayOnce(Clip clip)
    {
        if (IsMuted || begun.Count(sound => sound.Asked == clip) >= MostWaiting) return;
        double at = Stage.Clock.Real.Now;
        int turn = 0;
        if (followed.TryGetValue(clip, out var last))
        {
            at = Math.Max(at, last.At + Apart);
            if (clip.Next.Length > 0 && (clip.TakesTurns || at - last.At < RepeatSeconds))
                turn = last.Turn % (clip.Next.Length + (clip.TakesTurns ? 1 : 0)) + 1;
        }
        if (turn > clip.Next.Length) turn = 0;
        followed[clip] = (turn, at);
        begun.Add((clip, turn == 0 ? clip : clip.Next[turn - 1], at));
    }

    /// <summary>The short sounds that have begun since the last call.</summary>
    public Clip[] Take()
    {
        if (begun.Count == 0) return [];
        double now = Stage.Clock.Real.Now;
        Clip[] taken = [.. begun.Where(sound => sound.At <= now).Select(sound => sound.Played)];
        begun.RemoveAll(sound => sound.At <= now);
        return taken;
    }

    protected override void OnEnable() => Stage.Sources.Add(this);
    protected override void OnDisable() => Stage.Sources.Remove(this);
}
