namespace Game;

/// <summary>Who somebody is.</summary>
public enum CharacterType
{
    None = -1,
    Civilian = 0,
    VIP = 1,
    patient = 2,
    Nun = 3,
    VIPNun = 4,
    CanteenCooker = 5,
    Doctor = 6,
    Nurse = 7,
    Director = 8,
    Farmer = 9,
    FarmerTransporter = 10,
    NormalTransporter = 11,
    Soldier = 12,
    Winemaker = 13,
    ArsenalMaker = 14,
    OrderTransporter = 15,

    /// <summary>A nun of an event. She has no strength to lose, and a bed in a dormitory of the event.</summary>
    EventNun = 16,
}
