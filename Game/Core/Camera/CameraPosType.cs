namespace Game;

/// <summary>What the camera frames a unit for.</summary>
public enum CameraPosType
{
    LevelUp = 0,

    /// <summary>The panel has been closed.</summary>
    Close = 1,
    Evovle = 2,
    Normal = 3,
}
