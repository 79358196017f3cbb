namespace Game;

/// <summary>
/// What the carts of an event bring in a minute: what they have really sold during the last minutes, counted from sale to sale so that the number rests in
/// between. Whatever the player changes shows at once, as what is to be expected.
/// </summary>
public sealed class Takings : SingleInstance<Takings>
{
    private const int LeastSeconds = 60, MostSeconds = 180;
    private const string Sale = "ActivitySell";

    private static readonly Saved<string> last = new($"{Worlds.Harvest}_Takings", "");

    private readonly Queue<(double At, Currency Money)> sales = new();
    private Currency sold = new(); // after the first of them
    private Currency? expected;

    /// <summary>The money that comes in during a minute. A new visit begins with what the last one brought in.</summary>
    public Currency AMinute { get; private set; } = new();

    protected override void OnStart()
    {
        Hear<ResourceGained>(gain =>
        {
            if (gain is { Type: ResourcesType.Money, Channel: Sale }) Note(gain.Amount);
        });
        Every(1, Expect);
    }

    private void Expect()
    {
        if (!EventUpgradeMgr.Instance.IsInitUnit) return;
        var now = FairIncome.GetSold();
        if (now == expected) return;
        sales.Clear();
        sold = new();
        Tell(Foresee(now));
        expected = now;
    }

    /// <summary>While old stock is sold too, more comes in than is to be expected. What the player changes then changes that.</summary>
    private Currency Foresee(Currency now)
    {
        if (expected is not { } before) return last.Value.Length > 0 ? Currency.FromSave(last.Value) : now;
        return AMinute > before && AMinute > now ? AMinute + now - before : now;
    }

    private void Note(Currency money)
    {
        double now = Stage.Clock.World.Now;
        if (sales.Count > 0) sold += money;
        sales.Enqueue((now, money));
        while (now - sales.Peek().At > MostSeconds)
        {
            sales.Dequeue();
            sold -= sales.Peek().Money;
        }
        double passed = now - sales.Peek().At;
        if (passed >= LeastSeconds) Tell(sold * (float)(60 / passed));
    }

    private void Tell(Currency income)
    {
        AMinute = income;
        last.Value = $"{income}";
    }
}
