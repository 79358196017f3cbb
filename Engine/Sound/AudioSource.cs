namespace Engine;

/// <summary>Plays one long sound, and short ones over it. Without a window nobody hears it, and the game cannot tell.</summary>
public sealed class AudioSource : Component
{
    private const int MostAtOnce = 8;
    private const float RepeatSeconds = 0.8f;

    private readonly List<Clip> begun = [];
    private readonly Dictionary<Clip, (int Turn, double At)> followed = [];

    /// <summary>The long one.</summary>
    public Clip? Clip { get; set; }

    public bool IsPlaying { get; private set; }
    public bool IsMuted { get; set; }

    public void Play() => IsPlaying = true;
    public void Pause() => IsPlaying = false;

    /// <summary>Plays a short sound, over whatever is to be heard.</summary>
    public void PlayOnce(Clip clip)
    {
        if (!IsMuted && begun.Count < MostAtOnce) begun.Add(clip.Next.Length == 0 ? clip : TakeTurn(clip));
    }

    /// <summary>The short sounds that were begun since the last call.</summary>
    public Clip[] Take()
    {
        Clip[] taken = [.. begun];
        begun.Clear();
        return taken;
    }

    protected override void OnEnable() => Stage.Sources.Add(this);
    protected override void OnDisable() => Stage.Sources.Remove(this);

    private Clip TakeTurn(Clip clip)
    {
        double now = Stage.Clock.Real.Now;
        int turn = followed.TryGetValue(clip, out var last) && now - last.At < RepeatSeconds ? last.Turn % clip.Next.Length + 1 : 0;
        followed[clip] = (turn, now);
        return turn == 0 ? clip : clip.Next[turn - 1];
    }
}
