namespace Game;

/// <summary>The buildings of the home worlds. A type and a building's id are the same number.</summary>
public enum BuildingType
{
    None = 0,
    Reception = 10, Churches, Canteen, LiveHouse, Dormitory, MedicalRoom, VIPDormitory, Library, Park, Farm, BrewingHouse, Arsenal,
    GiftReception = 50,
}

public enum UnitOrBuildType
{
    Unit,
    Build,
}
