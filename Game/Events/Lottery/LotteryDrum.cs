namespace Game;

/// <summary>The prizes of a slot machine, and which of them comes next. One that has come may rest, and one that is missed may come more easily.</summary>
public sealed class LotteryDrum
{
    public LotteryDrum(LotteryData table, LotteryLevelData level)
    {
        var prizes = table.ExtractDatas.ToDictionary(row => row.Id);
        Tickets = [.. from id in level.GroupIdList
            let grouped = table.GroupDatas.First(row => row.Id == id)
            from prize in grouped.ExtractIdList
            select new LotteryTicket(prizes[prize], grouped)];
    }

    public IReadOnlyList<LotteryTicket> Tickets { get; }

    /// <summary>Draws by chance. When all rest, those whose limit can be lifted come back, and when none can, nobody rests.</summary>
    /// <param name="stake">How many times over the prize is paid.</param>
    public LotteryTicket Draw(Random random, int stake)
    {
        bool isAnyThere() => Tickets.Any(ticket => ticket.WeightAt(stake) > 0);
        if (!isAnyThere())
            foreach (var ticket in Tickets) ticket.LiftLimit();
        bool isUsual = isAnyThere();
        var drawn = random.Draw(Tickets, ticket => isUsual ? ticket.WeightAt(stake) : ticket.PlainWeight);
        foreach (var ticket in Tickets) ticket.Note(ticket == drawn);
        return drawn;
    }
}
