namespace Game;

/// <summary>
/// Something that the shop of an event has so many times a day, with a pause after each time. It is all there again when a day begins on the server.
/// </summary>
public sealed class DailyStock(EvenSceneProduct row)
{
    private readonly Saved<int> left = new(row.productId + "_count", Most(row)), pause = new(row.productId + "_refresh", 0);

    public int Left => Math.Clamp(left.Value, 0, Most(row));
    public bool IsReady => Left > 0 && pause.Value <= 0;

    /// <summary>Until it can be had again.</summary>
    public float SecondsLeft => Left == 0 ? (float)ServerTime.Instance.TimeUntilNextMidnightUTC().TotalSeconds : pause.Value;

    /// <summary>Takes one out of the stock, where that has an end. The second in which that happens counts for the pause.</summary>
    public void Use() => (left.Value, pause.Value) = (Left == int.MaxValue ? Left : Left - 1, Math.Max(row.refresh - 1, 0));

    public void Fill() => (left.Value, pause.Value) = (Most(row), 0);

    public void Pass(float seconds)
    {
        if (pause.Value > 0) pause.Value = (int)Math.Max(pause.Value - (long)MathF.Round(seconds), 0);
    }

    // What has no number can be bought at any time.
    private static int Most(EvenSceneProduct row) => Math.Max(Math.Max(row.count, row.adCount), row.freeCount) is > 0 and var most ? most : int.MaxValue;
}
