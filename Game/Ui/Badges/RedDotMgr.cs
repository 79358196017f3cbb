namespace Game;

/// <summary>
/// Knows for every tag its badge and the conditions that light it. Nothing is polled: whoever changes what a condition asks for
/// calls <see cref="UpdateRedDot(RedDotTag)"/>.
/// </summary>
public sealed class RedDotMgr : SingleInstance<RedDotMgr>
{
    private readonly Dictionary<RedDotTag, RedDot> m_dicRedDots = [];
    private readonly Dictionary<RedDotTag, List<Func<bool>>> conditions = [];
    private readonly Dictionary<RedDotTag, Action> m_dicStatusListener = [];

    /// <summary>One badge for each tag; a second one with the same tag never shows.</summary>
    public void AddRedDot(RedDotTag dotTag, RedDot redDot)
    {
        if (IsExist(dotTag) && m_dicRedDots[dotTag] != redDot) return;
        m_dicRedDots[dotTag] = redDot;
        UpdateRedDot(dotTag);
    }

    /// <summary>The badge is lit while any of its conditions holds. They may be added before there is a badge.</summary>
    public void AddRedDotCallBack(RedDotTag redDotTag, Func<bool> resultCallBack)
    {
        if (conditions.TryGetValue(redDotTag, out var others)) others.Add(resultCallBack);
        else conditions[redDotTag] = [resultCallBack];
        UpdateRedDot(redDotTag);
    }

    /// <summary>Runs after every time the badge has been thought over.</summary>
    public void AddRedDotStatusCallBack(RedDotTag redDotTag, Action listener) =>
        m_dicStatusListener[redDotTag] = m_dicStatusListener.GetValueOrDefault(redDotTag) + listener;

    public void UpdateRedDot(RedDotTag redDotTag)
    {
        if (!IsExist(redDotTag) || !conditions.TryGetValue(redDotTag, out var asked)) return;
        m_dicRedDots[redDotTag].UpdateStatus(asked.Exists(static holds => holds()));
        m_dicStatusListener.GetValueOrDefault(redDotTag)?.Invoke();
    }

    /// <summary>Shows or hides the badge whatever its conditions say, until they are asked again.</summary>
    public void UpdateRedDot(RedDotTag redDotTag, bool status)
    {
        if (IsExist(redDotTag)) m_dicRedDots[redDotTag].UpdateStatus(status);
    }

    public void UpdateAllRedDots()
    {
        foreach (var tag in m_dicRedDots.Keys) UpdateRedDot(tag);
    }

    public bool RedDotIsOpen(RedDotTag redDotTag) => IsExist(redDotTag) && m_dicRedDots[redDotTag].RedDotIsOpen();

    public bool IsExist(RedDotTag dotTag) => m_dicRedDots.GetValueOrDefault(dotTag).Exists();

    /// <summary>Forgets a badge and what lit it.</summary>
    public void RemoveRedDotCallBack(RedDotTag redDotTag)
    {
        m_dicRedDots.Remove(redDotTag);
        conditions.Remove(redDotTag);
        m_dicStatusListener.Remove(redDotTag);
    }
}
