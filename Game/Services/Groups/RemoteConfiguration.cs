using System.Text.Json;

namespace Game;

/// <summary>
/// What the makers decide from afar. A file beside the game stands in for them; it can also play a slow service and one that never answers.
/// </summary>
public sealed record RemoteConfiguration
{
    private const string File = "remote_configuration.json";

    /// <summary>Seconds from the start until it answers; below 0 it never does.</summary>
    public float AnswersAfter { get; init; }

    public Dictionary<string, string> Values { get; init; } = [];

    public static RemoteConfiguration Read() =>
        JsonSerializer.Deserialize<RemoteConfiguration>(System.IO.File.ReadAllText(Path.Combine(AppContext.BaseDirectory, File)))!;

    public bool HasArrived(double seconds) => AnswersAfter >= 0 && seconds >= AnswersAfter;

    /// <summary>A value, or nothing.</summary>
    public string Get(string key) => Values.GetValueOrDefault(key, "");
}
