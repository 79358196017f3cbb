using System.Globalization;

namespace Game;

/// <summary>A saved key that holds a point in time, whatever zone the player is in.</summary>
public sealed class SavedTime(string key)
{
    private readonly Saved<string> text = new(key, "");

    /// <summary>None where nothing is saved, or nothing that can be read.</summary>
    public DateTime? Utc
    {
        get => DateTime.TryParseExact(text.Value, "o", CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal,
            out var time)
            ? time
            : null;
        set => text.Value = value?.ToString("o", CultureInfo.InvariantCulture) ?? "";
    }
}
