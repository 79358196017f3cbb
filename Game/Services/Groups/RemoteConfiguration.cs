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

    /// <summary>A file that cannot be read is an empty answer: nobody has to wait for it.</summary>
    public static RemoteConfiguration Read()
    {
        try
        {
            return JsonSerializer.Deserialize<RemoteConfiguration>(System.IO.File.ReadAllText(Path.Combine(AppContext.BaseDirectory, File))) ?? new();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException)
        {
            Stage.Current.Report(fault);
            return new();
        }
    }

    public bool HasArrived(double seconds) => AnswersAfter >= 0 && seconds >= AnswersAfter;

    /// <summary>A value, or an empty text. A file can hold null in place of a value and of all of them.</summary>
    public string Get(string key) => Values?.GetValueOrDefault(key) ?? "";
}
