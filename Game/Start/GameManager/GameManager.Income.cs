namespace Game;

// What a home world earns in a minute. It is worked out from levels, not measured: rewards, ads and the time away are all paid in minutes of it.
public sealed partial class GameManager
{
    /// <summary>The income of a minute.</summary>
    public Currency GetIncome() => BuildingFacts.All.Aggregate(new Currency(), (sum, building) => sum + building.Income);

    /// <summary>How many times the usual income is being paid, as told beside the balance.</summary>
    public int GetIncomeMarkup()
    {
        int markup = Kind.Boost + (ShopManager.Instance.IsIncomeManager() ? 2 : 0);
        return Math.Max(markup, 1);
    }

    /// <summary>What the highest world earned a minute when the player was last there.</summary>
    public static Currency GetIncomeOfHighestWorld() => Currency.FromSave(PlayerPrefsDictionary.GetString($"WordIncome{Keys.HighestWorld.Value}", ""));

    public void SaveIncome() => PlayerPrefsDictionary.SetString($"WordIncome{WorldId}", GetIncome().GetValueText("/"));

    /// <summary>What an ad for money pays.</summary>
    public Currency AdsMoneyResult()
    {
        var minutes = GetStarLevelConfig().PlaneMoneyRatio;
        float bonus = DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.AdsAddMoney);
        return GetIncome() * minutes[Stage.Random.Next(minutes.Length)] * (bonus + 1);
    }

    /// <summary>What ads pay at the star level reached.</summary>
    public LevelRelationAdsConfig GetStarLevelConfig()
    {
        var rows = G.dc.gd.levelRelationAdsConfigs;
        return rows.LastOrDefault(row => row.StartLevel <= StarLevelManager.Instance.GetStarLevel()) ?? rows[0];
    }
}
