namespace Game;

public sealed partial class GameData
{
    public StarLevelData[] starLevels = [];
    public DirectorSceneSetting[] DirectorSceneSettings = [];
}

/// <summary>A star level: the experience that leads out of it, and what reaching the next one brings.</summary>
public sealed class StarLevelData
{
    [RowKey] public int Level;
    public int LvUpExp;
    public ResData[] resDatas = [];
    public string[] FunctionDatas = [];
}

/// <summary>The directors of a world; world -1 lists those of all.</summary>
public sealed class DirectorSceneSetting
{
    [RowKey] public int sceneId;
    public int[] directorIds = [];
}
