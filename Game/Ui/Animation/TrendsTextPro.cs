namespace Game;

/// <summary>Words that appear letter by letter, as if somebody said them. Spaces take no time.</summary>
public sealed class TrendsTextPro : RichText
{
    private float idx;
    private bool isPlaying, suspend;

    public TrendsTextPro(TextStyle style) : base("", style)
    {
        Wraps = true;
        Align = Engine.Align.TopLeft;
    }

    /// <summary>Letters a second.</summary>
    public float m_ShowSpeed { get; set; } = 1;

    public Action? m_FinishCallBack { get; set; }

    public void Play(string varCentent)
    {
        Words = varCentent;
        (idx, Shown, isPlaying, suspend) = (0, 0, true, false);
    }

    public void Pause() => suspend = true;
    public void Recovery() => suspend = false;

    /// <summary>Says the rest at once.</summary>
    public void Skip() => idx = Count;

    protected override void OnFixedUpdate()
    {
        if (!isPlaying || suspend) return;
        Canvas?.Arrange();
        idx += (float)Clock.Step * m_ShowSpeed;
        while (IsSpace((int)idx)) idx++;
        Shown = (int)idx + 1;
        if (idx < Count) return;
        isPlaying = false;
        m_FinishCallBack?.Invoke();
    }
}
