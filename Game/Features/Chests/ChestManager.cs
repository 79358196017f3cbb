namespace Game;

/// <summary>Opens chests. What is in them is granted at once and shown when its turn comes.</summary>
public sealed class ChestManager : SingleInstance<ChestManager>
{
    private const string Channel = "ChestReward";

    private ChestData? chestData;

    private ChestData Chests => chestData ??= ChestData.Read();

    /// <summary>The kind of chest that a reward is.</summary>
    public static ChestKind KindOf(ResourcesType chest) => chest switch
    {
        ResourcesType.FreeChest => ChestKind.Free,
        ResourcesType.RareChest => ChestKind.Rare,
        ResourcesType.EpicChest => ChestKind.Epic,
        ResourcesType.ResourceChest => ChestKind.Resource,
        _ => throw new ArgumentException($"{chest} is no chest."),
    };

    /// <summary>Chests come as rewards; see <see cref="Rewards.Give(ResourcesType, Currency, string, RewardEffect)"/>.</summary>
    public void OpenChest(ResourcesType chest, int number)
    {
        var kind = KindOf(chest);
        var cards = new List<int>();
        var resources = new List<(ResourcesType, int)>();
        for (int i = 0; i < number; i++)
        {
            var found = Chests.OpenChest(kind);
            cards.AddRange(found.Cards);
            resources.AddRange(found.Resources.Select(InsteadOfTicket));
        }
        var surprise = new Surprise(kind, DirectorManager.Instance.GiveCards(cards), GetRes(resources));
        foreach (var resource in surprise.Resources)
            Wallet.Add(resource.eType, resource.GetCurrency(), Channel, isScene: true, world: HomeOf(resource.eType));
        UIManager.Reveal<ChestPanel>(panel => panel.Surprise = surprise);
        Tell(new ChestsOpened(kind, number));
    }

    /// <summary>What the shop says is in a chest: each kind of thing, and how many cards.</summary>
    public List<(ResourcesType Type, int Cards)> GetRewardDatas(ResourcesType chest) => Chests.Preview(KindOf(chest));

    /// <summary>What a chest of resources can hold.</summary>
    public List<ResData> GetResourceChestResList() =>
        [.. Chests.GetStarRewards(ChestKind.Resource).Select(reward => InsteadOfTicket((reward.Type, reward.Value)))
            .Select(gift => new ResData(gift.Type, gift.Amount))];

    /// <summary>Adds up what is of one kind. Minutes of income become money.</summary>
    public static List<ResData> GetRes(List<(ResourcesType Type, int Amount)> lines)
    {
        var sums = new List<(ResourcesType Type, Currency Sum)>();
        foreach (var (type, amount) in lines)
        {
            var given = type == ResourcesType.Income ? ResourcesType.Money : type;
            int known = sums.FindIndex(sum => sum.Type == given);
            var worth = type == ResourcesType.Income ? GameManager.Kind.HouseIncome * amount : new Currency(amount);
            if (known < 0) sums.Add((given, worth));
            else sums[known] = (given, sums[known].Sum + worth);
        }
        return sums.ConvertAll(sum => new ResData(sum.Type, sum.Sum));
    }

    // Players without ads have no use for tickets.
    private static (ResourcesType Type, int Amount) InsteadOfTicket((ResourcesType Type, int Amount) found) =>
        found.Type == ResourcesType.Ticket && ShopManager.Instance.IsNoAds()
            ? (ResourcesType.Diamond, found.Amount * G.dc.gd.baseData.OneTicketDiamond)
            : found;

    // An event has money and coins of its own: what is found there is for the home.
    private static int HomeOf(ResourcesType type) =>
        type is (ResourcesType.Money or ResourcesType.Coin) && GameManager.Kind.IsEvent ? Keys.HighestWorld.Value : 0;
}
