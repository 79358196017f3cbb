namespace Game;

/// <summary>What kind of vehicle something is.</summary>
public enum CarType
{
    Car = 0,
    Bus = 1,
    Boat = 2,
    Handcart = 3,
}
