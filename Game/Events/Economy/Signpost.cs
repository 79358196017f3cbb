namespace Game;

/// <summary>Shows what in a panel the player has been sent to, for some seconds or until he presses something.</summary>
public sealed class Signpost
{
    private int target;
    private double begin, end;

    private static double Now => Stage.Current.Clock.Real.Now;

    public void PointAt(int id, float seconds) => (target, begin, end) = (id, Now, Now + seconds);

    public bool IsAt(int id)
    {
        if (Stage.Current.Input.WasPressed && Now > begin) end = begin;
        return id == target && Now < end;
    }
}
