namespace Tables.Upgrades;

/// <summary>What an ad pays is drawn from these lists.</summary>
public sealed class AdsPaySomething : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<GameData>()
        from row in table.Table.levelRelationAdsConfigs
        where row.OneSumCoins is [] || row.PlaneMoneyRatio is [] || row.OneSumCoins.Any(coins => coins <= 0) || row.PlaneMoneyRatio.Any(minutes => minutes <= 0)
        select $"{table.Name}: ads pay nothing from star level {row.StartLevel} on.";
}
