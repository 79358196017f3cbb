namespace Game;

/// <summary>Knows for every tag how many things wait there. Badges ask it in every frame, and it asks the features once a second.</summary>
public sealed class RedDotMgr : SingleInstance<RedDotMgr>
{
    private readonly Dictionary<RedDotTag, List<Func<int>>> conditions = [];
    private readonly Dictionary<RedDotTag, (int Count, double Until)> answers = [];

    /// <summary>Adds a condition to a red dot. Every one that holds counts for one.</summary>
    public void AddRedDotCallBack(RedDotTag redDotTag, Func<bool> holds) => AddRedDotCallBack(redDotTag, () => holds() ? 1 : 0);

    /// <summary>Adds a count to a red dot, where more than one thing can wait.</summary>
    public void AddRedDotCallBack(RedDotTag redDotTag, Func<int> count)
    {
        if (!conditions.TryGetValue(redDotTag, out var others)) conditions[redDotTag] = others = [];
        others.Add(count);
        answers.Remove(redDotTag);
    }

    public int Waiting(RedDotTag redDotTag)
    {
        double now = Stage.Clock.Real.Now;
        if (answers.TryGetValue(redDotTag, out var answer) && now < answer.Until) return answer.Count;
        int count = 0;
        if (conditions.TryGetValue(redDotTag, out var all))
            foreach (var condition in all) count += condition();
        answers[redDotTag] = (count, NextTurn(redDotTag, now));
        return count;
    }

    // Each tag has its own turn within the second, so no frame has to ask them all.
    private static double NextTurn(RedDotTag redDotTag, double now)
    {
        double turn = (int)redDotTag * 0.03 % 1;
        return Math.Floor(now - turn) + 1 + turn;
    }
}
