namespace Game;

/// <summary>Knows what chests can hold, and draws what is in one.</summary>
public sealed class ChestData(ChestJsonData[] chestData, ChestRewardData[] chestRewardDatas, ChestStarRewardData[] chestStarRewardDatas)
{
    private static readonly Saved<int> firstChestOpen = new("first_chest_open", 0);

    private readonly Dictionary<int, ChestJsonData> chests = chestData.ToDictionary(row => row.id);
    private readonly Dictionary<int, ChestRewardData> lines = chestRewardDatas.ToDictionary(row => row.id);
    private readonly Dictionary<int, ChestStarRewardData> byStar = chestStarRewardDatas.ToDictionary(row => row.id);

    /// <summary>The tables as this player has them.</summary>
    public static ChestData Read()
    {
        var usual = G.dc.gd;
        if (AbData.GetABValue(AbData.chest_reward) != 1) return new(usual.chestData, usual.chestRewardDatas, usual.chestStarRewardDatas);
        var variant = DataManager.ReadObject<ChestVariant>(AbData.Variant + "global_data_chest_card");
        return new(variant.chestData, variant.chestRewardDatas, usual.chestStarRewardDatas);
    }

    /// <summary>The lines of a chest, those of one kind taken as one.</summary>
    public List<(ResourcesType Type, int Cards)> Preview(ChestKind kind)
    {
        if (!chests.TryGetValue(IdOf(kind), out var chest)) return [];
        return [.. Lines(chest).Select(line => line.chestItemType).Distinct().Select(type => (type, type switch
        {
            ResourcesType.RareCard => chest.rareCardCount,
            ResourcesType.EpicCard => chest.epicCardCount,
            _ => 0,
        }))];
    }

    /// <summary>What a chest without lines can hold at the star level of the player.</summary>
    public ChestStarWeightData[] GetStarRewards(ChestKind kind) =>
        chests.TryGetValue(IdOf(kind), out var chest) && byStar.TryGetValue(chest.StarRewardId, out var rewards)
            ? rewards.At(StarLevelManager.Instance.GetStarLevel())
            : [];

    /// <summary>Draws what is in one chest: directors, a number for each of their cards, and everything else.</summary>
    public (List<int> Cards, List<(ResourcesType Type, int Amount)> Resources) OpenChest(ChestKind kind)
    {
        if (!chests.TryGetValue(IdOf(kind), out var chest)) return ([], []);
        if (chest.RewardIdList.Length == 0) return ([], DrawByStar(GetStarRewards(kind)));
        var resources = new List<(ResourcesType, int)>();
        var rare = new CardDraw(DirectorQuality.Rare, chest.rareCardCount);
        var epic = new CardDraw(DirectorQuality.Epic, chest.epicCardCount);
        foreach (var line in Lines(chest))
        {
            int least = line.CountNumber[0], limit = line.CountNumber[1];
            switch (line.chestItemType)
            {
                case ResourcesType.Money or ResourcesType.Coin or ResourcesType.Income:
                    resources.Add((line.chestItemType, Stage.Current.Random.Next(least, Math.Max(limit, least + 1))));
                    break;
                case ResourcesType.RareCard when least >= 1:
                    var first = G.dc.gd.baseData.FristCoachIdList;
                    if (kind == ChestKind.Free && firstChestOpen.Value < first.Length)
                    {
                        if (rare.Take(first[firstChestOpen.Value], limit)) firstChestOpen.Value++;
                    }
                    else rare.Take(limit);
                    break;
                case ResourcesType.EpicCard when least >= 1:
                    epic.Take(limit);
                    break;
            }
        }
        return ([.. rare.TakeRest(), .. epic.TakeRest()], resources);
    }

    private static int IdOf(ChestKind kind) => (int)kind + 1;

    private static List<(ResourcesType, int)> DrawByStar(ChestStarWeightData[] row)
    {
        if (!row.Any(reward => reward.Weight > 0)) return [];
        var drawn = Stage.Current.Random.Draw(row, reward => reward.Weight);
        return [(drawn.Type, drawn.Value)];
    }

    private IEnumerable<ChestRewardData> Lines(ChestJsonData chest) => chest.RewardIdList.Where(lines.ContainsKey).Select(id => lines[id]);
}
