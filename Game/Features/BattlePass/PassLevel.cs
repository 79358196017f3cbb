namespace Game;

/// <summary>The tracks of the pass. The second and the third are bought.</summary>
public enum PassTrack
{
    Free,
    Premium,
    Deluxe,
}

/// <summary>A level of the pass with a gift in every track.</summary>
public sealed class PassLevel(BPLevel row)
{
    public int Number => row.level;
    public int Need => row.lvEx;
    public int SkipPrice => row.skipLvCost;
    public bool IsValuable => row.valuable == 1;
    public PassGift[] Gifts { get; } =
    [
        new(row.level, PassTrack.Free, row.normal) { IsMarked = row.adsFree == 1 },
        new(row.level, PassTrack.Premium, row.premium),
        new(row.level, PassTrack.Deluxe, row.deluxe),
    ];
}

public sealed class PassGift(int level, PassTrack track, ResData reward) : OneTimeGift($"battle_pass_{track}_{level}".ToLowerInvariant(), reward)
{
    public int Level => level;
    public PassTrack Track => track;
}
