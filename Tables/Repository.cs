namespace Tables;

/// <summary>Where the sources of the game are.</summary>
public static class Repository
{
    public static string Game { get; } = Find(AppContext.BaseDirectory);
    public static string Data => Path.Combine(Game, "Data");

    private static string Find(string folder)
    {
        var game = Path.Combine(folder, "Game");
        if (File.Exists(Path.Combine(game, "Game.csproj"))) return game;
        return Find(Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("The sources of the game are not above this program."));
    }
}
