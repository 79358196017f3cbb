namespace Game;

/// <summary>What somebody carries in both arms. It decides how he walks and stands.</summary>
public enum Load
{
    None,
    Soup,
    Wheat,
    Beer,
    Iron,
    Weapon,
}
