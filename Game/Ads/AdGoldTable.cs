namespace Game;

/// <summary>Other sums of diamonds, which some players find.</summary>
[Table("GameData/BTest/global_data_adGold")]
public sealed class AdGoldTable
{
    public LevelRelationAdsConfig[] levelRelationAdsConfigs = [];
}
