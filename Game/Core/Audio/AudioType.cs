namespace Game;

/// <summary>Sounds that can be asked for by kind.</summary>
public enum AudioType
{
    Nothing = 0,
    Bgm = 1,
    Tap = 2,
    CarHorn = 3,
}
