namespace Game;

/// <summary>The table of the handbook: things that are lost, guests who come, and what the player gets for knowing many of them.</summary>
[Table("GameData/collection_data"), Table("GameData/BTest/collection_data")]
public sealed class CollectionConfig
{
    public Collectionmsg[] collectionItem = [], collectionCustomer = [];
    public CollectionMission collectionMissionGroup = new();
}

/// <summary>The steps of both halves. Each asks for a number of entries, and every id is there only once.</summary>
public sealed class CollectionMission
{
    public Mission[] missions_Item = [], missions_Customer = [];
}

/// <summary>One entry.</summary>
public sealed class Collectionmsg
{
    [RowKey] public int Id;

    /// <summary>What its saved mark is called. No other entry has the same.</summary>
    public string Icon = "";

    /// <summary>One of the <see cref="Relics"/>, or of the <see cref="KnownGuests"/>.</summary>
    public string Model = "";

    [LanguageKey] public string Name = "";

    /// <summary>What has to have happened before it can be found: a saved number by its key, or the level of a building by its id.</summary>
    public string UnlockType = G.STAR;

    public int UnlockLevel = 1;
    [LanguageKey] public string conditionDes = "";

    /// <summary>The place in the handbook, the lowest first.</summary>
    public int Order;

    /// <summary>Only noble guests lose it.</summary>
    public bool isExclusiveToNoble;
}
