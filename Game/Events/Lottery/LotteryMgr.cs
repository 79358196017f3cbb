namespace Game;

/// <summary>
/// The slot machine of an event. Tokens pay for a draw, and others stand in for those that are missing. What a draw brings is settled at once, saved, and the
/// player's when the discs have come to rest.
/// </summary>
public sealed partial class LotteryMgr : SingleInstance<LotteryMgr>
{
    /// <summary>The attribute that makes draws cheaper.</summary>
    public const string CostName = "AttributeLotteryCost";

    /// <summary>What the log calls its prizes and prices.</summary>
    public const string Channel = "ActivityExtract";

    private const string Free = "?";
    private const int Discs = 3;

    private static readonly Saved<int> level = new(ActivitySave.LotteryGroup, 1), stake = new(ActivitySave.LotteryMagnification, 0),
        count = new(ActivitySave.LotteryCount, 0);

    /// <summary>The numbers of all prizes so far.</summary>
    private static readonly Saved<string> drawn = new(ActivitySave.LotteryFristIndex, "");

    /// <summary>The player has chosen that other tokens stand in without a question, until tomorrow.</summary>
    public static readonly Saved<bool> NoReminder = new("NoReminder", false);

    private LotteryData table = new();
    private LotteryDrum drum = null!;

    /// <summary>For how many draws one can play at once.</summary>
    public int[] Stakes { get; private set; } = [];

    /// <summary>One of the <see cref="Stakes"/>.</summary>
    public int Stake
    {
        get => Stakes[Math.Clamp(stake.Value, 0, Stakes.Length - 1)];
        set => stake.Value = Math.Max(Array.IndexOf(Stakes, value), 0);
    }

    /// <summary>What stands on each disc, all the way round.</summary>
    public string[] Symbols => table.ItemStrList;

    /// <summary>All prizes with the pattern that stands for each and what is told about it.</summary>
    public IEnumerable<LotteryLine> Prizes => drum.Tickets.Select(ticket =>
        new LotteryLine(new(ticket.Prize), PatternOf(ticket).GetStrList.Split(','), PatternOf(ticket).GetPercent()));

    public Currency Cost => CostAttribute.Value * Stake;

    /// <summary>By how many hundredths a draw is cheaper than usual.</summary>
    public int Discount => (int)MathF.Round(100 * (1 - Currency.GetRatio(CostAttribute.Value, CostAttribute.BaseCurrency, accuracy: 2)));

    /// <summary>How many tokens there are too few for a draw. Others can stand in for them.</summary>
    public Currency Missing => Tokens >= Cost ? new Currency() : Currency.GetDistanceValue(Cost, Tokens);

    public bool CanPay => Jokers >= Missing;

    public static Currency Tokens => G.dc.GetItems(nameof(ResourcesType.ThemedGachaCoin));
    public static Currency Jokers => G.dc.GetItems(nameof(ResourcesType.OmnipotentGachaCoin));

    /// <summary>The name of its panel. Every event world brings its own.</summary>
    private static string PanelName => $"LotteryPanel_{GameManager.Instance.WorldId}";

    private static Attribute CostAttribute => EventAttributeMgr.Instance.GetAttribute(CostName);

    public override void Init()
    {
        table = DataManager.ReadObject<LotteryData>($"ActivityData/{GameManager.Instance.WorldId}/LotteryData");
        var played = Array.Find(table.LevelDatas, row => row.Id == level.Value) ?? table.LevelDatas[0];
        (Stakes, drum) = (played.MagnificationList, new LotteryDrum(table, played));
        foreach (var ticket in drum.Tickets) ticket.Memory = Recall(ticket.Id);
        EventAttributeMgr.Instance.AddAttribute(CostName, new Currency(table.LotteryOnceCoin), isWhole: true);
        GivePrize(RewardEffect.None); // the game was left while the discs were turning
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.LotteryBtn, () => Tokens >= CostAttribute.Value);
        Listen(GameTimeManager.DailyRefreshAction, () => NoReminder.Value = false);
    }

    /// <summary>Shows its panel.</summary>
    public static void Open() => UIManager.Instance.ShowUI(PanelName);

    public static void Close() => UIManager.Instance.HideUI(PanelName);

    /// <summary>Pays for a draw and says what the discs will show. Null where it cannot be paid, and then nothing has happened.</summary>
    public LotteryDraw? Draw()
    {
        if (!CanPay) return null;
        var (cost, missing) = (Cost, Missing);
        GivePrize(RewardEffect.None);
        Pay(ResourcesType.ThemedGachaCoin, Currency.GetDistanceValue(cost, missing));
        Pay(ResourcesType.OmnipotentGachaCoin, missing);

        var ticket = NextTicket();
        var prize = new ResData(ticket.Prize.GetResourcesType(), ticket.Prize.GetResourcesCurrency() * Stake);
        waiting.Value = $"{prize.eType},{prize.GetCurrency()}";
        Tell(new LotteryDrawn(cost, Stake, ++count.Value, ticket.Id));
        return new(prize, Show(ticket));
    }

    private static void Pay(ResourcesType type, Currency amount)
    {
        if (amount > new Currency()) Wallet.Pay(type, amount, Channel);
    }

    /// <summary>The first draws of an event bring some prizes once each, whatever chance says.</summary>
    private LotteryTicket NextTicket()
    {
        var known = drawn.Value.Split(',');
        LotteryTicket[] first = count.Value < table.LotteryFirstFewDatas.Length
            ? [.. drum.Tickets.Where(ticket => table.LotteryFirstFewDatas.Contains(ticket.Id) && !known.Contains($"{ticket.Id}"))]
            : [];
        var ticket = first.Length > 0 ? first[Stage.Random.Next(first.Length)] : drum.Draw(Stage.Random, Stake);
        drawn.Value = drawn.Value.Length > 0 ? $"{drawn.Value},{ticket.Id}" : $"{ticket.Id}";
        foreach (var other in drum.Tickets) Remember(other);
        return ticket;
    }

    private LotteryGetData PatternOf(LotteryTicket ticket) => table.GetDatas.First(row => row.Id == ticket.Pattern);

    /// <summary>The pattern of a prize. Any other symbols stand in its free places, and the discs share them out by chance.</summary>
    private string[] Show(LotteryTicket ticket)
    {
        string[] ofPrize = [.. PatternOf(ticket).GetStrList.Split(',').Where(symbol => symbol != Free)];
        string[] others = [.. Symbols.Except(ofPrize)];
        Stage.Random.Shuffle(others);
        string[] shown = [.. ofPrize, .. others.Take(Discs - ofPrize.Length)];
        Stage.Random.Shuffle(shown);
        return shown;
    }
}

/// <summary>A prize, what the discs show for it, and how often it comes.</summary>
public sealed record LotteryLine(ResData Prize, string[] Pattern, float Percent);

/// <summary>What a draw will bring, and what each disc shows for it.</summary>
public sealed record LotteryDraw(ResData Prize, string[] Symbols);
