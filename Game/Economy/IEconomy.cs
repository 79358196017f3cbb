namespace Game;

/// <summary>
/// What buildings, signs, the camera and banners ask about the things one can buy in a world. Every kind of world answers for itself, so none of them has to
/// know in which one it stands.
/// </summary>
public interface IEconomy : IFreeLevels
{
    /// <summary>Whether the buildings show all saved levels by now.</summary>
    bool IsInitUnit { get; }

    /// <summary>The buildings that can be bought, and what can be bought in them.</summary>
    IEnumerable<int> Buildings { get; }

    IEnumerable<int> Units { get; }

    /// <summary>Whether there is anything of that number here, so that a task can be about it.</summary>
    bool Has(int id);

    /// <summary>The level of a building or a unit; 0 for what is locked or unknown here.</summary>
    int GetLevel(int id);

    int GetLastLevel(int unit);

    /// <summary>Whether a unit has a next level here, now or later.</summary>
    bool CanRise(int unit) => GetLevel(unit) < GetLastLevel(unit);

    /// <summary>What a director has learnt here; 0 for one whom the player does not have.</summary>
    int GetDirectorLevel(int id);

    /// <summary>What the level of a unit controls.</summary>
    UpgradeChargeType GetUnitChargeType(int unit);

    /// <summary>How much of it a level brings: places, seconds, share.</summary>
    float GetUnitValue(int unit, int level);

    /// <summary>A building as its site offers it; null for what is not for sale here.</summary>
    IOffer? GetOffer(int building);

    /// <summary>What the world earns in a minute.</summary>
    Currency GetIncome();

    /// <summary>Leads a player who taps on a building or a unit to where it is bought.</summary>
    void Open(int id);

    /// <summary>Leads a player whom a task sends to that building or unit, and shows what brings the task on.</summary>
    void OpenForTask(int id);
}

/// <summary>A building that can be bought.</summary>
public interface IOffer
{
    /// <summary>In the player's language.</summary>
    string Name { get; }

    string IconName { get; }

    /// <summary>The player has it.</summary>
    bool IsUnlock { get; }

    /// <summary>Whether it has been paid for and is being built.</summary>
    bool IsUnlocking { get; }

    /// <summary>The star level it can be bought at.</summary>
    int UnlockNeedStartCount { get; }

    bool CanPayUnlock();

    /// <summary>Whether its turn has come: a sign stands on its site.</summary>
    bool IsAnnounced => true;
}
