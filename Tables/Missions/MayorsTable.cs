namespace Tables.Missions;

/// <summary>The mayors of the home worlds. All of them pay alike.</summary>
public class MayorsTable : Table
{
    private const int Lines = 5;

    private static readonly int[] Worlds = [1, 2, 3], Candles = [10, 30, 60, 100, 150, 220, 300, 400, 520, 660, 820, 1000, 1250, 1550, 1900, 2300, 2800, 3400];

    public override string Name => "GameData/municipal_data";

    /// <summary>In turn.</summary>
    protected virtual ResData[] Rewards => [new(ResourcesType.Coin, 20), new(ResourcesType.Diamond, 10), new(ResourcesType.Income, 3)];

    protected override object Make() => new MunicipalConfig
    {
        municipalConfig = [.. Worlds.Select(world => new MayorData
        {
            id = world,
            nameid = $"Mayor_{world}",
            talls = [.. Enumerable.Range(1, Lines).Select(line => new Tall { id = line, value = $"Mayor_{world}_{line}" })],
        })],
        municipalMissionGroup = MakeSteps(),
    };

    protected MunicipalMissionGroup[] MakeSteps() => [.. Worlds.Select(world => new MunicipalMissionGroup
    {
        id = world,
        missions = [.. Candles.Select((count, i) => new MunicipalMission { id = i + 1, conditionValue = count, resourcesData = Rewards[i % Rewards.Length] })],
    })];
}
