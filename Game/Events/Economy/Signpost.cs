namespace Game;

/// <summary>Shows for some seconds what in a panel the player has been sent to.</summary>
public sealed class Signpost
{
    private int target;
    private double end;

    public void PointAt(int id, float seconds) => (target, end) = (id, Stage.Current.Clock.Real.Now + seconds);

    public bool IsAt(int id) => id == target && Stage.Current.Clock.Real.Now < end;
}
