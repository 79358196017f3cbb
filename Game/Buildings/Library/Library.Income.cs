namespace Game;

// What the library earns.
public sealed partial class GameManager
{
    public Currency LibraryIncome(float visitors) => Estimate(BuildingType.Library,
        Fill(FromTheFinest(UnitType.LibraryRoom), PerMinute(BuildUnitId.LibraryDecorationTime, ToTheRoom), visitors), StarRelationData.LibraryRatio);
}
