namespace Tables.Upgrades;

/// <summary>
/// What an ad pays is drawn from these lists. Nobody should watch one for less than a minute of income, and none should be worth more than ten.
/// </summary>
public sealed class AdsPaySomething : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<GameData>()
        from row in table.Table.levelRelationAdsConfigs
        where !((int[][])[row.OneSumCoins, row.OneSumDiamonds, row.ComeToXCar, row.CandleRewards])
            .All(list => list.Length > 0 && list.All(amount => amount > 0))
            || row.PlaneMoneyRatio is [] || row.PlaneMoneyRatio.Any(minutes => minutes is < 1 or > 10)
        select $"{table.Name}: ads pay nothing, too little or too much from star level {row.StartLevel} on.";
}
