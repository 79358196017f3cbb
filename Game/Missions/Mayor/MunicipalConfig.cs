namespace Game;

/// <summary>The table of the mayors: who they are, what they say, and what they pay for good deeds.</summary>
[Table("GameData/municipal_data"), Table("GameData/BTest/municipal_data_GtoB")]
public sealed class MunicipalConfig
{
    public MayorData[] municipalConfig = [];
    public MunicipalMissionGroup[] municipalMissionGroup = [];
}

/// <summary>The mayor of a world.</summary>
public sealed class MayorData
{
    [RowKey] public int id;
    [LanguageKey] public string nameid = "";
    public Tall[] talls = [];
}

/// <summary>One of his lines, and for how many seconds it stays.</summary>
public sealed class Tall
{
    [RowKey] public int id;
    [LanguageKey] public string value = "";
    public float duration = 5;
}

public sealed class MunicipalMissionGroup
{
    [RowKey] public int id;
    public MunicipalMission[] missions = [];
}

/// <summary>So many good deeds in a world, and what is paid for them.</summary>
public sealed class MunicipalMission
{
    [RowKey] public int id;
    public int conditionValue;
    public ResData resourcesData = new();
}
