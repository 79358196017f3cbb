namespace Game;

/// <summary>The building where new nuns begin.</summary>
public interface INunHome
{
    Vector3 CreatePos { get; }

    /// <summary>Of the nuns who were there before the world opened, so many are still to come. They are no longer fresh.</summary>
    int InitNunNumber { get; set; }

    void NunInitIntoBuilding(Character character);

    /// <summary>Told how many nuns another building has made when the world opened.</summary>
    void CutNunNumber(int number);
}

/// <summary>A building where nuns work, and to which they come back when they have slept.</summary>
public interface INunWork
{
    void NunIntoBuilding(Character character);
}
