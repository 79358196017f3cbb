namespace Game;

// What lasts when the game is left.
public sealed partial class LotteryMgr
{
    /// <summary>The prize of the last draw until its discs have come to rest, as "Diamond,60".</summary>
    private static readonly Saved<string> waiting = new(ActivitySave.ActLotterySave, "");

    /// <summary>The discs have come to rest, or nobody looks at them any more.</summary>
    public void GivePrize(RewardEffect effect)
    {
        if (TakeAll() is not [var prize]) return;
        Rewards.Give(prize, Channel, effect);
        Tell(new LotteryPaid());
    }

    /// <summary>What the last draw has brought and nobody has paid.</summary>
    public static ResData[] Owed() => waiting.Value.Split(',', 2) is [var name, var amount] && Enum.TryParse<ResourcesType>(name, out var type)
        ? [new ResData(type, new Currency(amount))]
        : [];

    /// <summary>What is <see cref="Owed"/> counts as taken from now on.</summary>
    public static ResData[] TakeAll()
    {
        var prize = Owed();
        waiting.Value = "";
        return prize;
    }

    private static LotteryMemory Recall(int prize) => new(
        PlayerPrefsDictionary.GetInt(ActivitySave.LotteryAddWeight + prize, 0), PlayerPrefsDictionary.GetInt(ActivitySave.LotteryRound + prize, 0),
        PlayerPrefsDictionary.GetInt(ActivitySave.LotteryGetNumber + prize, 0), PlayerPrefsDictionary.GetInt(ActivitySave.LotteryCD + prize, 0));

    private static void Remember(LotteryTicket ticket)
    {
        PlayerPrefsDictionary.SetInt(ActivitySave.LotteryAddWeight + ticket.Id, ticket.Memory.Gained);
        PlayerPrefsDictionary.SetInt(ActivitySave.LotteryRound + ticket.Id, ticket.Memory.Missed);
        PlayerPrefsDictionary.SetInt(ActivitySave.LotteryGetNumber + ticket.Id, ticket.Memory.Won);
        PlayerPrefsDictionary.SetInt(ActivitySave.LotteryCD + ticket.Id, ticket.Memory.Paused);
    }
}
