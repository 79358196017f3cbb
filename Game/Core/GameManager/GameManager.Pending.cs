namespace Game;

// Some rewards fly across the screen before they count. Whatever happens meanwhile, they are paid.
public sealed partial class GameManager
{
    private const float FlightSeconds = 0.5f;

    private readonly Queue<(ResourcesType Item, Currency Amount, string Channel)> pending = [];

    /// <summary>Shows a reward on its way to the counter and adds it when it is there.</summary>
    public void AddResourceEffect(ResourcesType item, Currency currency, string channel)
    {
        UIEffect.FlyResCenter(item, Stage.Random.Next(5, 10));
        pending.Enqueue((item, currency, channel));
        Delay(FlightSeconds, PayNext);
    }

    // The managers of the world go with it: only the wallet is still to be told.
    protected override void OnDestroy()
    {
        foreach (var (item, amount, _) in pending) G.dc.AddItem(item.ToString(), amount, WorldId);
    }

    private void PayNext()
    {
        if (!pending.TryDequeue(out var reward)) return;
        G.dc.AddItem(reward.Item.ToString(), reward.Amount);
        Tell(reward.Item, reward.Amount, reward.Channel);
    }

    private void PayAll()
    {
        while (pending.Count > 0) PayNext();
    }
}
