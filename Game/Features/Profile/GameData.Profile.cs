using System.Text.Json.Serialization;

namespace Game;

public sealed partial class GameData
{
    public UserInfoConfig userConfig = new();
    public HonorWallData[] honorWalls = [];
    public HonorData[] honors = [];
}

public sealed class UserInfoConfig
{
    /// <summary>How many new names cost nothing.</summary>
    public int freeChange = 1;

    /// <summary>What each further one costs.</summary>
    public ResData changeCost = new();
}

/// <summary>The trophies of an event world.</summary>
public sealed class HonorWallData
{
    [RowKey] public int worldId;

    /// <summary>Not 0 for an event that is still to come.</summary>
    public int comingSoon;

    [LanguageKey] public string showName = "";

    /// <summary>What can be won in that world, the highest rank first.</summary>
    public IEnumerable<HonorData> GetHonors() => G.dc.gd.honors.Where(honor => honor.worldId == worldId).OrderByDescending(honor => honor.rank);
}

public sealed class HonorData
{
    [RowKey] public int id;

    /// <summary>The last place in the ranking that still earns it.</summary>
    public int rank;

    public int worldId;

    [JsonIgnore] public Trophy Trophy => Trophy.For(rank)!;
}
