namespace Game;

/// <summary>Where ways meet that groups come by from several sides. They pass one behind the other: who would be there too early sets off later.</summary>
public sealed class Junction
{
    private double freeFrom;

    /// <summary>
    /// The seconds to wait before setting off, for a group that is <paramref name="way"/> seconds away and takes <paramref name="passing"/> to pass.
    /// </summary>
    public float Book(float way, float passing)
    {
        double there = Stage.Current.Clock.World.Now + way, wait = Math.Max(0, freeFrom - there);
        freeFrom = there + wait + passing;
        return (float)wait;
    }
}
