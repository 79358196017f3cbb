using System.Collections.Concurrent;
using System.Globalization;

namespace Game;

/// <summary>
/// Saved moments: seconds on the wall clock since 1970, and beside them how far that clock was ahead of universal time.
/// So neither summer time nor a journey changes how long ago they were.
/// </summary>
public static class Moment
{
    private const string Zone = "_zone", Meanwhile = "_meanwhile";
    private const long LongestJourney = 24 * 60 * 60; // a new time zone sets the calendar back by no more than this

    private static readonly long firstDay = GameTimeManager.GetTimeStamp(new DateTime(2025, 1, 1)); // nobody has played earlier
    private static readonly ConcurrentDictionary<string, string> meanwhiles = new(); // some are asked for in every frame

    public static void Save(string key, DateTime utc)
    {
        int ahead = Ahead(utc);
        PlayerPrefsDictionary.SetString(key, $"{GameTimeManager.GetTimeStamp(utc) + ahead}");
        PlayerPrefsDictionary.SetInt(key + Zone, ahead);
    }

    /// <summary>Whole seconds since a saved moment, and 0 if there is none.</summary>
    public static long Since(string key, DateTime utc)
    {
        if (!PlayerPrefsDictionary.HasKey(key)) return 0;
        int ahead = Ahead(utc);
        long now = GameTimeManager.GetTimeStamp(utc);
        if (Read(key, now + ahead) is { } saved)
            return Math.Max(now - Begin(key, saved - PlayerPrefsDictionary.GetInt(key + Zone, ahead), now), 0);
        Save(key, utc);
        return 0;
    }

    /// <summary>
    /// When something began, as far as is known. If the saved moment is still to come, the clock was wrong then or is wrong now, and nobody knows which:
    /// so it counts from now on, and from the saved moment again once that is over.
    /// </summary>
    internal static long Begin(string key, long saved, long now)
    {
        string meanwhile = meanwhiles.GetOrAdd(key, static key => key + Meanwhile);
        if (saved <= now + LongestJourney)
        {
            if (PlayerPrefsDictionary.HasKey(meanwhile)) Stage.Current.Saves.Forget(meanwhile);
            return saved;
        }
        if (PlayerPrefsDictionary.HasKey(meanwhile) && Read(meanwhile, now) is { } begun) return Begin(meanwhile, begun, now);
        PlayerPrefsDictionary.SetString(meanwhile, $"{now}");
        return now;
    }

    /// <summary>A stamp as it was saved, or null if it is no time, or one before the game existed. The caller replaces it.</summary>
    internal static long? Read(string key, long now)
    {
        var saved = PlayerPrefsDictionary.GetString(key, "");
        if (long.TryParse(saved, NumberStyles.None, CultureInfo.InvariantCulture, out long stamp)
            && stamp >= Math.Min(firstDay, now - LongestJourney)) return stamp;
        Stage.Current.Log.Warn($"The time saved as {key} was \"{saved}\" and is put right.");
        return null;
    }

    private static int Ahead(DateTime utc) => (int)(Stage.Current.Clock.ToLocal(utc) - utc).TotalSeconds;
}
