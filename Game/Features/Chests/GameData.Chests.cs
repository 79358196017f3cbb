namespace Game;

public sealed partial class GameData
{
    public ChestJsonData[] chestData = [];
    public ChestRewardData[] chestRewardDatas = [];
    public ChestStarRewardData[] chestStarRewardDatas = [];
}

/// <summary>What a part of the players finds in chests instead.</summary>
[Table("GameData/BTest/global_data_chest_card")]
public sealed class ChestVariant
{
    public ChestJsonData[] chestData = [];
    public ChestRewardData[] chestRewardDatas = [];
}

/// <summary>One kind of chest. It holds what its lines say, in their order; without any, one thing by the star level of the player.</summary>
public sealed class ChestJsonData
{
    /// <summary>See <see cref="ChestKind"/>, counted from 1.</summary>
    [RowKey] public int id;

    /// <summary>How many cards of directors it holds in all.</summary>
    public int rareCardCount, epicCardCount;

    public int StarRewardId;
    public int[] RewardIdList = [];
}

/// <summary>A line of a chest.</summary>
public sealed class ChestRewardData
{
    [RowKey] public int id;
    public ResourcesType chestItemType;

    /// <summary>The least, and what it stays below. Of cards: 1, and how many a director gets before the others have theirs.</summary>
    public int[] CountNumber = [1, 1];
}

public sealed class ChestStarRewardData
{
    [RowKey] public int id;

    /// <summary>Ascending.</summary>
    public ChestStarData[] starDatas = [];

    /// <summary>What holds at that star level.</summary>
    public ChestStarWeightData[] At(int star) => (starDatas.LastOrDefault(row => row.starLevel <= star) ?? starDatas.FirstOrDefault())?.RewardData ?? [];
}

/// <summary>What can be in a chest from a star level on.</summary>
public sealed class ChestStarData
{
    [RowKey] public int starLevel;
    public ChestStarWeightData[] RewardData = [];
}

/// <summary>One of them, and how often it comes against the others.</summary>
public sealed class ChestStarWeightData
{
    public ResourcesType Type;
    public int Value, Weight;
}
