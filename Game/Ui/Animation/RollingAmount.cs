namespace Game;

/// <summary>An amount that does not jump to what it has become but rolls there.</summary>
public sealed class RollingAmount(Func<Currency> amount) : Component
{
    private const float RollSeconds = 0.5f;

    private Currency target;
    private Wait? roll;

    public Currency Shown { get; private set; }

    protected override void OnStart() => Shown = target = amount();

    protected override void OnUpdate()
    {
        var now = amount();
        if (now != target) RollTo(now);
    }

    private void RollTo(Currency end)
    {
        var start = Shown;
        var way = Currency.GetDistanceValue(start, end);
        target = end;
        roll?.Stop();
        roll = this.Tween(RollSeconds, t => Shown = t >= 1 ? end : start < end ? start + way * t : end + way * (1 - t));
    }
}
