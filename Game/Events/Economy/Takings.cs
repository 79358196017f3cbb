namespace Game;

/// <summary>What the carts of an event have really brought in during the last minutes.</summary>
public sealed class Takings : SingleInstance<Takings>
{
    private const int Minutes = 3;
    private const string Sale = "ActivitySell";

    private readonly Queue<(double At, Currency Money)> sales = new();
    private Currency sold = new();
    private double? first;

    /// <summary>Until something has been sold an estimate stands in.</summary>
    public Currency AMinute { get; private set; } = new();

    protected override void OnStart()
    {
        Hear<ResourceGained>(gain =>
        {
            if (gain is { Type: ResourcesType.Money, Channel: Sale }) Note(gain.Amount);
        });
        Every(1, Count);
    }

    private void Note(Currency money)
    {
        double now = Stage.Clock.World.Now;
        first ??= now;
        sales.Enqueue((now, money));
        sold += money;
    }

    private void Count()
    {
        double now = Stage.Clock.World.Now;
        while (sales.TryPeek(out var oldest) && oldest.At < now - Minutes * 60) sold -= sales.Dequeue().Money;
        AMinute = now - first < 60 || first is null
            ? GameManager.Instance.GetA_Income()
            : sold * (60 / (float)Math.Min(now - first.Value, Minutes * 60));
    }
}
