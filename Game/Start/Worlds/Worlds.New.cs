namespace Game;

// Which of the home worlds the player could go to.
public static partial class Worlds
{
    private static int Stars => StarLevelManager.Instance.GetStarLevel();

    /// <summary>The first one that the player's stars open and that he has never entered.</summary>
    public static WorldConfig? FindNew() => Open.FirstOrDefault(IsNew);

    /// <summary>How many of them there are.</summary>
    public static int CountNew() => Open.Count(IsNew);

    /// <summary>The house in the snow still has tasks but earns nothing more until the player comes back. He is told so in the bright world.</summary>
    public static bool IsSnowHouseFull => GameManager.Instance.WorldId == Bright
        && GameTimeManager.GetWorldOfflineTime(Snow) > OfflinePanel.GetMaxOfflineTime() && MissionManager.Instance.HasTasksLeft(Snow);

    /// <summary>Where more stars are to be had: in a new world, or in the last of the others.</summary>
    public static WorldConfig? FindMoreStars() => FindNew() ?? Open.LastOrDefault(static world => world.id != GameManager.Instance.WorldId);

    private static IEnumerable<WorldConfig> Open =>
        G.dc.gd.worldConfigs.Where(static world => world.star >= 1 && world.star <= Stars && Scenes.Exists(world.id)).OrderBy(static world => world.star);

    private static bool IsNew(WorldConfig world) => !HasBeenIn(world.id);
}
