namespace Game;

/// <summary>Tells a developer where the income of a minute comes from.</summary>
public static class IncomeReport
{
    private static GameManager Game => GameManager.Instance;

    public static string Say() => string.Join('\n', GameManager.Kind.IsEvent ? OfFair() : OfHouse());

    private static IEnumerable<string> OfHouse() =>
    [
        $"{ReceptionFacts.Families:0.0} families and {VIPDormitoryFacts.Groups:0.0} groups of nobles a minute",
        .. from building in BuildingFacts.All where building.IsOpen from source in building.Sources where source.Income > new Currency()
           select $"{source.What}: {source.Income:k}",
        $"In a minute: {Game.GetIncome():k}",
    ];

    private static IEnumerable<string> OfFair() =>
    [
        $"Carts: {EventWarehouseMgr.Instance.GetCarCoefficient():0.00} loads a minute",
        .. FairIncome.GetGoods().Select(static row => $"{Goods.Of(row.Type).Name} made: {row.Made:k}"),
        .. FairIncome.GetSales().Select(static row => $"{Goods.Of(row.Type).Name} sold for: {row.Income:k}"),
        $"In a minute: {FairIncome.GetMoney():k}",
    ];
}
