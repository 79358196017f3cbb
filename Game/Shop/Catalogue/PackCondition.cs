namespace Game;

/// <summary>What has to be reached before a pack comes, beside stars. Tables write "Building:100101:5" for a unit and "Director:3:2" for a director.</summary>
public sealed record PackCondition(string Kind, int Id, int Level)
{
    /// <summary>Nothing where it cannot be understood.</summary>
    public static PackCondition? Read(string text) =>
        text.Split(':') is [("Building" or "Director") and var kind, var id, var level] && int.TryParse(id, out int who) && int.TryParse(level, out int least)
            ? new(kind, who, least)
            : null;

    public bool Holds() => (Kind == "Building" ? UpgradeManager.Instance.GetUnitLevel(Id) : DirectorManager.Instance.GetDiretorLevel(Id)) >= Level;
}
