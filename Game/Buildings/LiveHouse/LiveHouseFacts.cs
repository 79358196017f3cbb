namespace Game;

/// <summary>What the rest of the game has to know of the live house.</summary>
public sealed class LiveHouseFacts() : BuildingFacts(BuildUnitId.LiveHouse, nameof(Icons.LiveHouse))
{
    private const float SofaSeats = 3.5f, Drinkers = 0.85f;

    public override int[] Gates => [BuildUnitId.LiveHouseSeatingNumber1, BuildUnitId.LiveHouseShowTime];
    public override Site Site => new(new(8, 0, 28), 14, 9, Furniture.Drums, () => new LiveHouse()) { Yards = [new(-14.5f, 11, -7, -4.7f)] };
    public override Vector3? Damage => new(5.4f, 0, -3.5f);
    public override (CharacterType, int)[] Tours => [(CharacterType.Civilian, 5), (CharacterType.VIP, 4)];

    /// <summary>None of those who are shared out: its families are placed after all others.</summary>
    public override int Crowd => 0;

    protected override Currency Minute
    {
        get
        {
            var sofas = Pays(UnitType.LiveHouseSeatingNumber);
            float sofa = SofaSeats * PerMinute(BuildUnitId.LiveHouseShowTime, G.dc.gsd.sceneBase.LiveHouseShowCD),
                coming = FamilySize * ReceptionFacts.Families;
            float drinks = MathF.Min(Drinkers * MathF.Min(coming, sofa * sofas.Length), BrewingHouseFacts.Beers);
            return (Fill(sofas, sofa, coming) + Pay(BuildUnitId.LiveHouseWineIncome) * drinks) * Ratios.LiveHouseRatio;
        }
    }
}
