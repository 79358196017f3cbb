namespace Game;

// What the library earns.
public sealed partial class GameManager
{
    public Currency LibraryIncome(float visitors) =>
        GuestRooms(BuildingType.Library, UnitType.LibraryRoom, BuildUnitId.LibraryDecorationTime, visitors, StarRelationData.LibraryRatio);
}
