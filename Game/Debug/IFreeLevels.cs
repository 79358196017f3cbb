namespace Game;

/// <summary>Levels that a developer has without earning them. Every kind of world raises what stands there in its own way.</summary>
public interface IFreeLevels
{
    /// <summary>What can be raised, each with its name and level.</summary>
    IEnumerable<(int Building, Func<string> Label)> Raisable { get; }

    /// <summary>The lowest level among the buildings that can still grow; 99999 when none can.</summary>
    int GetMinLevel();

    /// <summary>Opens a building, or raises it by a level with all that it needs for that.</summary>
    void GM_UpgradeBuilding(int id);

    /// <summary>Raises the buildings that are behind.</summary>
    void GM_UpgradeAllBuildingLevel();

    /// <summary>What a tap on a building does while <see cref="GM.oneKeyUpgrade"/> is on.</summary>
    void UpgradeBuildDebugMode(int unitId);
}
