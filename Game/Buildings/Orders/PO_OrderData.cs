using System.Globalization;

namespace Game;

/// <summary>What a customer asks for and what he gives. Each of those at the door is saved in a slot of its own.</summary>
public sealed class PO_OrderData
{
    private PO_OrderData(int id) => Id = id;

    /// <summary>A new order, saved at once.</summary>
    public PO_OrderData(int id, PO_OrderNeedData need, PO_RewardData reward, string headName, bool isVIP, bool isGood) : this(id)
    {
        (NeedId, RewardId, HeadName, IsVIP, IsGood) = (need.Id, reward.Id, headName, isVIP, isGood || isVIP);
        float room = Farm.Here?.warehouse.MaxCapacity ?? 0;
        NeedNumber = [.. need.NeedResourcesStr.Select(PO_Range.Read).Select(range => new Goods(range.Name, 0, (int)(room * range.Draw() / 10_000)))];
        RewardList = [.. reward.ResourcesStr.Select(PO_Range.Read).Select(Promise)];
        Save();
    }

    /// <summary>A kind of goods, how much of it the courier has, and how much he has to fetch.</summary>
    public readonly record struct Goods(string Name, int Have, int Need);

    /// <summary>
    /// What he has promised. Minutes of income and sheaves stay what they are until he pays: then they are worth what they bring there and then.
    /// </summary>
    public readonly record struct Pay(ResourcesType Promised, Currency Number)
    {
        public ResourcesType Type => Promised is ResourcesType.Income or ResourcesType.OrderMoneyRatio ? ResourcesType.Money : Promised;

        public Currency Amount => Promised switch
        {
            ResourcesType.Income => GameManager.Instance.GetIncome() * Number,
            ResourcesType.OrderMoneyRatio => Farm.SheafPay * Number,
            _ => Number,
        };
    }

    /// <summary>The slot of the order.</summary>
    public int Id { get; }

    public int RewardId { get; private init; }
    public int NeedId { get; private init; }
    public string HeadName { get; private init; } = "";
    public Goods[] NeedNumber { get; private init; } = [];
    public Pay[] RewardList { get; private init; } = [];

    /// <summary>Somebody special, whom one has to welcome with a film.</summary>
    public bool IsVIP { get; private init; }

    /// <summary>Whether the customer gives more than the others.</summary>
    public bool IsGood { get; private init; }

    public int Have => NeedNumber.Sum(goods => goods.Have);
    public int Need => NeedNumber.Sum(goods => goods.Need);

    /// <summary>The player has sent him away.</summary>
    public bool IsRejected
    {
        get => PlayerPrefsDictionary.GetInt($"OrderBan{Id}", 0) == 1;
        set => PlayerPrefsDictionary.SetInt($"OrderBan{Id}", value ? 1 : 0);
    }

    /// <summary>Whether the order has been read from a save that nobody has damaged.</summary>
    public bool IsWhole => Need > 0 && RewardList.Length > 0 && Customers.Has(HeadName);

    /// <summary>Takes from a slot what can be read there.</summary>
    public static PO_OrderData Load(int id) => new(id)
    {
        RewardId = PlayerPrefsDictionary.GetInt($"OrderRewardId{id}", 0),
        NeedId = PlayerPrefsDictionary.GetInt($"OrderNeedId{id}", 0),
        HeadName = PlayerPrefsDictionary.GetString($"OrderHeadName{id}", ""),
        IsVIP = PlayerPrefsDictionary.GetString($"OrderVIP{id}", "") == bool.TrueString,
        IsGood = PlayerPrefsDictionary.GetString($"OrderIsGood{id}", "") == bool.TrueString,
        NeedNumber = [.. Entries($"OrderMaxNeedNumber{id}").Select(ReadGoods).OfType<Goods>()],
        RewardList = [.. Entries($"OrderReward{id}").Select(ReadPay).OfType<Pay>()],
    };

    /// <summary>Notes that the courier has been given so much. That is on record at once.</summary>
    public void GetNeed(string name, int number)
    {
        int i = Array.FindIndex(NeedNumber, goods => goods.Name == name);
        if (i < 0) return;
        NeedNumber[i] = NeedNumber[i] with { Have = NeedNumber[i].Have + number };
        SaveNeed();
    }

    private static IEnumerable<string[]> Entries(string key) =>
        PlayerPrefsDictionary.GetString(key, "").Split('|', StringSplitOptions.RemoveEmptyEntries).Select(entry => entry.Split('/'));

    private static Goods? ReadGoods(string[] parts) =>
        parts is [var name, var have, var need] && int.TryParse(have, out int there) && int.TryParse(need, out int all) ? new(name, there, all) : null;

    private static Pay? ReadPay(string[] parts) =>
        parts is [var type, var number] && Enum.TryParse<ResourcesType>(type, out var promised) ? new(promised, new Currency(number)) : null;

    private static Pay Promise(PO_Range range)
    {
        var (type, number) = (Enum.Parse<ResourcesType>(range.Name), range.Draw());
        bool isPart = type is ResourcesType.Income or ResourcesType.OrderMoneyRatio;
        return new(type, isPart ? new Currency(number.ToString("0.00", CultureInfo.InvariantCulture)) : new Currency((int)MathF.Ceiling(number)));
    }

    private void Save()
    {
        PlayerPrefsDictionary.SetInt($"OrderRewardId{Id}", RewardId);
        PlayerPrefsDictionary.SetInt($"OrderNeedId{Id}", NeedId);
        PlayerPrefsDictionary.SetString($"OrderHeadName{Id}", HeadName);
        PlayerPrefsDictionary.SetString($"OrderVIP{Id}", $"{IsVIP}");
        PlayerPrefsDictionary.SetString($"OrderIsGood{Id}", $"{IsGood}");
        SaveReward();
        SaveNeed();
        IsRejected = false;
    }

    private void SaveReward() =>
        PlayerPrefsDictionary.SetString($"OrderReward{Id}", string.Join('|', RewardList.Select(pay => $"{pay.Promised}/{pay.Number.GetValueNumber()}")));

    private void SaveNeed() =>
        PlayerPrefsDictionary.SetString($"OrderMaxNeedNumber{Id}", string.Join('|', NeedNumber.Select(goods => $"{goods.Name}/{goods.Have}/{goods.Need}")));
}
