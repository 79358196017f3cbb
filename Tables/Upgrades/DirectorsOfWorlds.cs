namespace Tables.Upgrades;

/// <summary>A director works in every world that has his building. One without a building works everywhere.</summary>
public sealed class DirectorsOfWorlds : Table
{
    private const int Everywhere = -1;

    public override string Name => "GameData/global_data/Directors";

    protected override object Make() => new
    {
        DirectorSceneSettings = (DirectorSceneSetting[])
        [
            new() { sceneId = Everywhere, directorIds = [.. Directors.People.Where(director => director.OnBuildId == -1).Select(director => director.id)] },
            .. All.OfType<UpgradeTable>().OrderBy(world => world.World).Select(world => new DirectorSceneSetting
            {
                sceneId = world.World,
                directorIds = [.. Directors.People.Where(director => world.Has(director.OnBuildId)).Select(director => director.id)],
            }),
        ],
    };
}
