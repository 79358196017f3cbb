namespace Game;

// The ill are not carried to bed. They are thrown, with care.
public partial class Character
{
    private const float FlightSeconds = 0.6f, FlightHeight = 1.6f;

    /// <summary>Flies in a high bow from somewhere to the bed where a patient lies, whom he belongs to already.</summary>
    internal Wait FlyToBed(Vector3 from, Node bed) =>
        this.Tween(FlightSeconds, gone => Position = Vector3.Lerp(from, bed.Position, gone) + 4 * FlightHeight * gone * (1 - gone) * Vector3.UnitY,
            Ease.Linear);
}
