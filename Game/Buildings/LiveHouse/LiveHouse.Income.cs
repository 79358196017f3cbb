namespace Game;

// What the live house earns.
public sealed partial class GameManager
{
    private const float SofaSeats = 3.5f, Drinkers = 0.85f;

    public Currency LiveHouseIncome(float visitors)
    {
        var sofas = Pays(UnitType.LiveHouseSeatingNumber);
        float sofa = SofaSeats * PerMinute(BuildUnitId.LiveHouseShowTime, G.dc.gsd.sceneBase.LiveHouseShowCD), coming = FamilySize * visitors;
        float drinks = MathF.Min(Drinkers * MathF.Min(coming, sofa * sofas.Length), Beers());
        return Estimate(BuildingType.LiveHouse, Fill(sofas, sofa, coming) + Pay(BuildUnitId.LiveHouseWineIncome) * drinks, StarRelationData.LiveHouseRatio);
    }
}
