using System.Text.Json.Serialization;

namespace Game;

/// <summary>Who leads the buildings of an event.</summary>
[Table("ActivityData/*/manager_data")]
public sealed class EventDirectorAllData
{
    public EventDirectorData[] DirectorDatas = [];
    public EventDirectorUpgradeData[] UpgradeDatas = [];
    public EventDirectorIconPos[] IconPosDatas = [];
}

public sealed class EventDirectorData
{
    [RowKey] public int Id;
    public int UpgradeId, OnBuildId, IconId = -1;

    /// <summary>Whose portrait it is: a director of the house, as he is called in the texts.</summary>
    public string Icon = "";

    [LanguageKey] public string NameLanguage = "", DesLanguage = "";

    [JsonIgnore]
    public DirectorLook Look => Array.Find(DirectorLooks.All, who => Icon == who.Key) ?? throw new KeyNotFoundException($"Nobody has drawn {Icon}.");
}

public sealed class EventDirectorUpgradeData
{
    [RowKey] public int Id;
    public EventDirectorChargeData[] ChargeDatas = [];
}

/// <summary>How many times as much his building makes at a level, from 1 up, and the experience that leads to the next.</summary>
public sealed class EventDirectorChargeData
{
    [RowKey] public int Level;
    public string Value = "1", Cost = "0";
}

/// <summary>Where his portrait is cut on a card, in its sheet and in the list.</summary>
public sealed class EventDirectorIconPos
{
    [RowKey] public int Id;
    public Vector2 ItemPos, UpgradePanelPos, PanelPos;
}
