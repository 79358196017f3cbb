namespace Engine;

/// <summary>What a curve does after its last key.</summary>
public enum AfterLast
{
    Hold,
    Repeat,
    PingPong,
}

/// <summary>A point of a curve, and how steeply it arrives there and leaves again, in value for each second.</summary>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0);

/// <summary>A value over time, smooth between its keys.</summary>
public sealed class Curve(params IReadOnlyList<CurveKey> keys)
{
    /// <summary>The time of the last key.</summary>
    public float Length => keys.Count > 0 ? keys[^1].Time : 0;

    public AfterLast After { get; set; }

    public float At(float time)
    {
        if (keys.Count == 0) return 0;
        if (After != AfterLast.Hold && Length > 0)
        {
            float turn = time % (2 * Length);
            time = After == AfterLast.Repeat ? time % Length : turn > Length ? 2 * Length - turn : turn;
        }
        int next = 0;
        while (next < keys.Count && keys[next].Time <= time) next++;
        if (next == 0) return keys[0].Value;
        if (next == keys.Count) return keys[^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        float length = to.Time - from.Time, t = (time - from.Time) / length, t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * from.Value + (t3 - 2 * t2 + t) * length * from.Out + (3 * t2 - 2 * t3) * to.Value + (t3 - t2) * length * to.In;
    }
}
