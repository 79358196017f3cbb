using At = Game.BuildUnitId;

namespace Tables;

/// <summary>The handbook: what each entry waits for, and what it brings to know many.</summary>
public class Handbook : Table
{
    private static readonly (string Key, object Condition, int Level, bool IsNoble)[] Things =
    [
        ("Umbrella", G.STAR, 1, false), ("LeftBoot", G.STAR, 1, false), ("Mitten", G.STAR, 1, false), ("Hat", G.STAR, 4, false),
        ("Monocle", At.VIPDormitory, 1, true), ("Ring", At.VIPDormitory, 2, true), ("Wig", At.VIPDormitory, 3, true), ("Glasses", G.TIPINCOME, 5, false),
        ("LoveLetter", G.STAR, 1, false), ("Spoon", At.Canteen, 2, false), ("Watch", G.STAR, 8, true), ("Ace", At.LiveHouse, 1, false),
        ("Scent", At.LiveHouse, 2, true), ("Bottle", At.BrewingHouse, 1, false), ("Ink", At.Library, 1, false), ("Key", G.TIPINCOME, 20, false),
        ("Duck", G.STAR, 1, false), ("Teeth", At.Dormitory, 2, false), ("Bear", G.NEWCIVILIAN, 30, false), ("Horseshoe", At.Farm, 2, false),
        ("Sausage", G.DRIVEAWAYMICE, 10, false), ("Boat", G.CONSECUTIVEDAYS, 3, false), ("SnowGlobe", G.GETCOLLECTIONITEM, 30, false),
        ("Snail", G.DIAMONDCOST, 300, false),
    ];

    private static readonly (string Key, object Condition, int Level, bool IsNoble)[] Guests =
    [
        ("Ottilie", G.STAR, 1, true), ("Amaranth", G.STAR, 1, true), ("Pimpernel", G.STAR, 1, true), ("Melusine", G.STAR, 6, true),
        ("Crinoline", At.VIPDormitory, 2, true), ("Bramble", G.TIPINCOME, 10, true), ("Rosalind", G.NEWCIVILIAN, 50, true),
        ("Marzipan", At.VIPDormitory, 3, true),
        ("Plume", G.DIAMONDCOST, 100, true), ("Wilhelmine", G.CONSECUTIVEDAYS, 2, true), ("Fanfare", At.LiveHouse, 3, true),
        ("Buttonhole", G.GETCOLLECTIONITEM, 40, true),
    ];

    private static readonly (int Finds, ResourcesType Type, int Amount)[]
        ForThings =
        [
            (1, ResourcesType.Coin, 10), (3, ResourcesType.Diamond, 5), (6, ResourcesType.Coin, 30), (10, ResourcesType.RareChest, 1),
            (15, ResourcesType.Diamond, 15), (20, ResourcesType.Coin, 80), (24, ResourcesType.EpicChest, 1),
        ],
        ForGuests =
        [
            (1, ResourcesType.Coin, 10), (2, ResourcesType.Diamond, 5), (4, ResourcesType.Coin, 30), (6, ResourcesType.RareChest, 1),
            (8, ResourcesType.Diamond, 15), (10, ResourcesType.Coin, 80), (12, ResourcesType.EpicChest, 1),
        ];

    public override string Name => "GameData/collection_data";

    /// <summary>By how much less is asked for.</summary>
    protected virtual int Ease => 1;

    protected override object Make() => new CollectionConfig
    {
        collectionItem = [.. Things.Select((row, i) => Entry("Relic", row, i + 1))],
        collectionCustomer = [.. Guests.Select((row, i) => Entry("Guest", row, i + 1))],
        collectionMissionGroup = new()
        {
            missions_Item = [.. ForThings.Select((step, i) => Step(i + 1, MissionConditionType.CompletedCollection_Item, step))],
            missions_Customer = [.. ForGuests.Select((step, i) => Step(i + 101, MissionConditionType.CompletedCollection_Customer, step))],
        },
    };

    private Collectionmsg Entry(string kind, (string Key, object Condition, int Level, bool IsNoble) row, int id) => new()
    {
        Id = id,
        Order = id,
        Icon = row.Key,
        Model = row.Key,
        Name = $"{kind}_{row.Key}",
        UnlockType = $"{row.Condition}",
        UnlockLevel = row.Condition is int or G.STAR ? row.Level : Math.Max(row.Level / Ease, 1),
        conditionDes = row.Condition is int ? "" : $"Handbook_{row.Condition}",
        isExclusiveToNoble = row.IsNoble,
    };

    private static Mission Step(int id, MissionConditionType type, (int Finds, ResourcesType Type, int Amount) step) =>
        new() { id = id, conditionType = type, conditionValue = $"{step.Finds}", Reward = new(step.Type, step.Amount) };
}

/// <summary>The handbook for a part of the players, who need half the patience.</summary>
public sealed class EasyHandbook : Handbook
{
    public override string Name => "GameData/BTest/collection_data";
    protected override int Ease => 2;
}
