namespace Game;

/// <summary>
/// Knows for every tag how many things wait there. Nothing is polled: code that changes what a condition asks for calls <see cref="UpdateRedDot(RedDotTag)"/>.
/// Badges only show it.
/// </summary>
public sealed class RedDotMgr : SingleInstance<RedDotMgr>
{
    private readonly Dictionary<RedDotTag, List<Func<int>>> conditions = [];
    private readonly Dictionary<RedDotTag, int> waiting = [];

    /// <summary>Every condition that holds counts for one.</summary>
    public void AddRedDotCallBack(RedDotTag redDotTag, Func<bool> holds) => AddRedDotCallBack(redDotTag, () => holds() ? 1 : 0);

    /// <summary>Where more than one thing can wait.</summary>
    public void AddRedDotCallBack(RedDotTag redDotTag, Func<int> count)
    {
        if (!conditions.TryGetValue(redDotTag, out var others)) conditions[redDotTag] = others = [];
        others.Add(count);
        UpdateRedDot(redDotTag);
    }

    public void UpdateRedDot(RedDotTag redDotTag) => waiting[redDotTag] = conditions.GetValueOrDefault(redDotTag)?.Sum(static count => count()) ?? 0;

    public int Waiting(RedDotTag redDotTag) => waiting.GetValueOrDefault(redDotTag);
    public bool RedDotIsOpen(RedDotTag redDotTag) => Waiting(redDotTag) > 0;
}
