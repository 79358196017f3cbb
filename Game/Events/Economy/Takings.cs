namespace Game;

/// <summary>What the carts of an event have really brought in during the last minutes.</summary>
public sealed class Takings : SingleInstance<Takings>
{
    private const int Minutes = 3;
    private const string Sale = "ActivitySell";

    private static readonly Saved<string> last = new($"{Worlds.Harvest}_Takings", "");

    private readonly Queue<(double At, Currency Money)> sales = new();
    private Currency sold = new();
    private double? first;
    private Func<string>? write;

    /// <summary>In the first minute of a visit it is what it was at the end of the last one, and for a newcomer an estimate.</summary>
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
        if (now - first is { } seconds and >= 60)
        {
            AMinute = sold * (60 / (float)Math.Min(seconds, Minutes * 60));
            Stage.Saves.SetLater(last.Name, write ??= () => $"{AMinute}");
        }
        else AMinute = last.Value is { Length: > 0 } known ? new(known) : FairIncome.GetMoney();
    }
}
