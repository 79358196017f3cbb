namespace Game;

/// <summary>The table of the pass.</summary>
[Table("GameData/battle_pass_data")]
public sealed class BPData
{
    public BPDataModule[] dataModules = [];
}

public sealed class BPDataModule
{
    [RowKey] public int id;

    /// <summary>How long it lasts.</summary>
    public float hours;

    /// <summary>Ascending, without a gap.</summary>
    public BPLevel[] bPLevels = [];
}

public sealed class BPLevel
{
    [RowKey] public int level;

    /// <summary>The experience that leads to the next one.</summary>
    public int lvEx;

    /// <summary>How many diamonds lead there at once.</summary>
    public int skipLvCost;

    /// <summary>1 where it is worth looking forward to.</summary>
    public int valuable;

    /// <summary>1 where the free gift is given for a film.</summary>
    public int adsFree;

    public ResData normal = new(), premium = new(), deluxe = new();
}
