namespace Game;

/// <summary>Something that can be had a few times and comes back one by one, also while nobody plays.</summary>
public sealed class Refill(string productId, int most, int secondsForOne)
{
    private readonly Saved<int> left = new(productId + "_ads_count", most), passed = new(productId + "_ads_refresh", 0);

    public int Left => Math.Clamp(left.Value, 0, most);
    public float SecondsLeft => Left > 0 ? 0 : SecondsToNext;
    public float SecondsToNext => Left >= most ? 0 : secondsForOne - passed.Value + 1; // it comes back in the second after the last

    public void Use() => left.Value = Math.Max(Left - 1, 0);

    public void Pass(float seconds)
    {
        if (Left >= most || secondsForOne <= 0) return;
        long sum = passed.Value + (long)MathF.Round(seconds);
        bool isBack = sum > secondsForOne;
        if (isBack) left.Value = (int)Math.Min(Left + sum / secondsForOne, most);
        passed.Value = Left >= most ? 0 : (int)(isBack ? sum % secondsForOne : sum);
    }
}
