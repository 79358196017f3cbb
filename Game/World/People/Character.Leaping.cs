namespace Game;

// Up onto something and down again: a seat in a carriage, a tall bed, a swing.
public partial class Character
{
    private const float LeapSpeed = 6, ShortestLeap = 0.35f, FlatLeap = 0.25f, StepUp = 0.1f;

    /// <summary>Leaps to a point, seen from what it is on. A new order ends the leap, and the walk begins where it was.</summary>
    public Tween Leap(Vector3 to)
    {
        Clean();
        PlayIdle();
        var (from, orders) = (At, actor.Orders);
        float distance = Vector3.Distance(from, to), height = distance < StepUp ? 0 : FlatLeap + MathF.Abs(to.Y - from.Y) / 2;
        Tween? leap = null;
        return leap = this.Tween(MathF.Max(ShortestLeap, distance / LeapSpeed), share =>
        {
            if (actor.Orders == orders) At = Vector3.Lerp(from, to, share) + 4 * height * share * (1 - share) * Vector3.UnitY;
            else leap!.Stop();
        }, Ease.Linear);
    }
}
