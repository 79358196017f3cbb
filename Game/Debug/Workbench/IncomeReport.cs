namespace Game;

/// <summary>Tells a developer where the income of a minute comes from.</summary>
public static class IncomeReport
{
    private static GameManager Game => GameManager.Instance;

    public static string Say() => string.Join('\n', GameManager.Kind.IsEvent ? OfFair() : OfHouse());

    private static IEnumerable<string> OfHouse()
    {
        float families = Game.Income_CivilianNumber(), nobles = Game.Income_VIPNumber();
        (string Source, Currency Income)[] rows =
        [
            ("Reception", Game.ReceptionIncome(families)), ("Church", Game.ChurchesIncome(families)), ("Canteen", Game.CanteenIncome(families)),
            ("Live house", Game.LiveHouseIncome(families)), ("Nobles' reception", Game.VIPDormitoryReceptionincome(nobles)),
            ("Nobles' rooms", Game.VIPDormitoryRoomincome(nobles)), ("Library", Game.LibraryIncome(nobles)), ("Medical room", Game.MedicalIncome()),
            ("Farm", Game.FarmIncome()), ("Brewery", Game.BreweryIncome()), ("Park", Game.ParkIncome()), ("Swords", Game.ArsenalSwordIncome()),
            ("Shields", Game.ArsenalShieldIncome()), ("Helmets", Game.ArsenalHelmetIncome()), ("Armour", Game.ArsenalArmourIncome()),
            ("In a minute", Game.GetIncome()),
        ];
        return rows.Where(static row => row.Income > new Currency()).Select(static row => $"{row.Source}: {row.Income:k}")
            .Prepend($"{families:0.0} families and {nobles:0.0} groups of nobles a minute");
    }

    private static IEnumerable<string> OfFair() =>
    [
        $"Carts: {EventWarehouseMgr.Instance.GetCarCoefficient():0.00} loads a minute",
        .. Game.GetA_CoinList().Select(static row => $"{Goods.Of(row.Type).Name} made: {row.Made:k}"),
        .. Game.GetSales().Select(static row => $"{Goods.Of(row.Type).Name} sold for: {row.Income:k}"),
        $"In a minute: {Game.GetA_Income():k}",
    ];
}
