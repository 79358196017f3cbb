namespace Game;

// What the player has, by name. Some of it each world keeps for itself.
public sealed partial class DataCenter
{
    private const int TutorialWorld = Worlds.Snow;

    private static readonly string[] WorldItems =
        [G.MONEY, G.EVENTMONEY, G.EVENTCOIN, G.EVENTSTAR, G.PUZZLEPIECE, G.ACTIVITY_SUM_MONEY, G.DIRECTOREXPMACHINE, G.VAULTINCOME];

    private static readonly Saved<int> diamondsSpent = new(G.DIAMONDCOST, 0);

    private readonly Dictionary<(string Item, int World), string> realityKeys = [];
    private Dictionary<string, Currency> items = [];

    /// <summary>The name under which a world keeps an item; world 0 is the one that runs.</summary>
    public string RealityKey(string itemKey, int targetWorld = 0)
    {
        if (targetWorld == 0) targetWorld = WorldId;
        if (!realityKeys.TryGetValue((itemKey, targetWorld), out var key)) realityKeys[(itemKey, targetWorld)] = key = MakeKey(itemKey, targetWorld);
        return key;
    }

    public Currency GetItems(string itemKey, int targetWorld = 0) => items.GetValueOrDefault(RealityKey(itemKey, targetWorld));

    public bool HasEnoughItems(string itemKey, Currency currency, int targetWorld = 0) => GetItems(itemKey, targetWorld).Enough(currency);

    public int GetItemInt(string itemKey, int targetWorld = 0) => GetItems(itemKey, targetWorld).GetValueInt();

    public void AddItem(string itemKey, Currency currency, int targetWorld = 0)
    {
        items[RealityKey(itemKey, targetWorld)] = GetItems(itemKey, targetWorld) + currency;
        Save();
    }

    /// <summary>Spends the amount, or nothing at all where it is more than there is.</summary>
    public bool UseItem(string itemKey, Currency currency, int targetWorld = 0)
    {
        if (!HasEnoughItems(itemKey, currency, targetWorld)) return false;
        items[RealityKey(itemKey, targetWorld)] = GetItems(itemKey, targetWorld) - currency;
        if (itemKey == G.DIAMOND) diamondsSpent.Value += currency.GetValueInt();
        Save();
        return true;
    }

    public void CleanItem(string itemKey, int targetWorld = 0)
    {
        items[RealityKey(itemKey, targetWorld)] = new();
        Save();
    }

    /// <summary>
    /// Lets the world of the tutorial begin anew. A player who has been elsewhere loses only what that world keeps for itself:
    /// diamonds, coins and stars belong to all worlds, and the pieces of an album, which has a number too, to none.
    /// </summary>
    public void CleanAllItem()
    {
        bool hasBeenElsewhere = gd.worldConfigs.Any(world => world.id != TutorialWorld && Worlds.HasBeenIn(world.id));
        foreach (var key in items.Keys)
            if (!hasBeenElsewhere || WorldItems.Any(item => item != G.PUZZLEPIECE && key == $"{item}_{TutorialWorld}")) items[key] = new();
        Save();
    }

    private string MakeKey(string item, int world)
    {
        if (GetSettings(world).isActivityScene && item is (G.MONEY or G.COIN or G.STAR)) item = "Event" + item;
        if (WorldItems.Contains(item)) return $"{item}_{world}";
        return item is G.STAREXP or G.OFFLINETIME ? item + "_1" : item; // shared by all worlds in spite of the number
    }
}
