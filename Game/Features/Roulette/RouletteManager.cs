namespace Game;

/// <summary>The roulette. It stands still.</summary>
public sealed class RouletteManager : SingleInstance<RouletteManager>
{
    public void DataInit() { }
    public void RewardAddAccumulate(int number) { }
    public void SetWeeklyTime() { }
}
