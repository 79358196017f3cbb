namespace Game;

// What lasts when the game is left.
public sealed partial class LotteryMgr
{
    /// <summary>The prize of the last draw until its discs have come to rest, as "Diamond,60".</summary>
    private static readonly Saved<string> waiting = new(ActivitySave.ActLotterySave, "");

    /// <summary>The discs have come to rest, or nobody looks at them any more.</summary>
    public void GivePrize(RewardEffect effect)
    {
        if (TakeWaiting() is not { } prize) return;
        Rewards.Give(prize, Channel, effect);
        Tell(new LotteryPaid());
    }

    /// <summary>The event is over: what its last draw has brought and nobody has paid. It counts as taken from now on.</summary>
    public static ResData[] TakeAll() => TakeWaiting() is { } prize ? [prize] : [];

    private static ResData? TakeWaiting()
    {
        var words = waiting.Value.Split(',', 2);
        if (words.Length < 2) return null;
        waiting.Value = "";
        return Enum.TryParse<ResourcesType>(words[0], out var type) ? new ResData(type, new Currency(words[1])) : null;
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
