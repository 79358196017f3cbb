namespace Game;

/// <summary>A slot of a shelf.</summary>
public sealed class WeaponData(Node place)
{
    public Node WeaponPos => place;
    public WeaponSeatState state { get; set; }

    /// <summary>The unit of the smith who made what lies here: it says what it costs and how it looks.</summary>
    public int Uid { get; set; }

    public Node? Weapon { get; set; }
}

public enum WeaponSeatState
{
    NoOne = 0,

    /// <summary>A smith is bringing a weapon.</summary>
    Going = 1,
    HaveOne = 2,

    /// <summary>A soldier is taking it.</summary>
    CustomerBuying = 3,
}
