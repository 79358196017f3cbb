namespace Game;

public sealed partial class GameData
{
    /// <summary>What is offered for a film in between.</summary>
    public InterstitialData[] interstitialRewardDatas = [];
}

/// <summary>From a star level on, one of these is drawn.</summary>
public sealed class InterstitialData
{
    [RowKey] public int StarLevel;
    public ResourcesData[] resourcesDatas = [];
}
