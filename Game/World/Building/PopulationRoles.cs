namespace Game;

// What some buildings do besides taking families in, when a world opens in the middle of its day.

/// <summary>Has nuns who are tired by now.</summary>
public interface ITiredNuns
{
    void InitNunGoToSleep(int number);
}

/// <summary>Has guests who are just arriving.</summary>
public interface IArrivingGuests
{
    void CreatVIPCarriage();
}

/// <summary>Has guests who are already somewhere else in the world.</summary>
public interface IGuestHouse
{
    /// <summary>A nun with two guests behind her, whose carriage is parked; null when no nun or no carriage is left.</summary>
    Character? CreateOfflineGroup();
}

/// <summary>Has patients in its beds and before its door.</summary>
public interface IPatients
{
    void InitOfflinePutDownPatient();
    void InitOfflinePatient();
}
