namespace Game;

/// <summary>What kind of vehicle something is.</summary>
public enum CarType
{
    Car = 0,
    Handcart = 3,
}
