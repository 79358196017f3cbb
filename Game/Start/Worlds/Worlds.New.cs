namespace Game;

// Which of the home worlds the player could go to.
public static partial class Worlds
{
    private static int Stars => StarLevelManager.Instance.GetStarLevel();

    /// <summary>Those that the player's stars open and that he has never entered.</summary>
    public static IEnumerable<WorldConfig> New => Open.Where(static world => !HasBeenIn(world.id));

    public static int CountNew() => New.Count();

    /// <summary>The house in the snow still has tasks but earns nothing more until the player comes back. He is told so in the bright world.</summary>
    public static bool IsSnowHouseFull => GameManager.Instance.WorldId == Bright
        && GameTimeManager.GetWorldOfflineTime(Snow) > OfflinePanel.GetMaxOfflineTime() && MissionManager.Instance.HasTasksLeft(Snow);

    /// <summary>Where more stars are to be had: in a new world, or in the last of the others that still has tasks.</summary>
    public static WorldConfig? FindMoreStars() => New.FirstOrDefault()
        ?? Open.LastOrDefault(static world => world.id != GameManager.Instance.WorldId && MissionManager.Instance.HasTasksLeft(world.id));

    private static IEnumerable<WorldConfig> Open =>
        G.dc.gd.worldConfigs.Where(static world => world.star >= 1 && world.star <= Stars && Scenes.Exists(world.id)).OrderBy(static world => world.star);
}
