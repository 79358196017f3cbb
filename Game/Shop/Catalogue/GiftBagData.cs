namespace Game;

/// <summary>Several things at one price.</summary>
public record GiftBagData : ProductBaseData
{
    public ResData[] lstRewards = [];
}

/// <summary>A gift bag that comes when the player has got somewhere, and may go again.</summary>
public sealed record LockResPackData : GiftBagData
{
    /// <summary>The world that sells it; 0 is every one.</summary>
    public int worldId;

    public int unlockStar;

    /// <summary>How often it can be bought.</summary>
    public int buyCount = 1;

    /// <summary>Minutes for which it is sold; 0 is for good.</summary>
    public int durationM;

    /// <summary>What else has to be reached: "Building:100101:5" is a level of a unit, "Director:3:2" one of a director.</summary>
    public string[] unlockCustom = [];
}
