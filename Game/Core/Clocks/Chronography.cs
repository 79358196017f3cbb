using System.Globalization;

namespace Game;

/// <summary>
/// A stopwatch that goes on while the program is closed. It is saved under its name, in a form that saves know and that is not that of <see cref="Moment"/>.
/// </summary>
public sealed class Chronography
{
    private readonly string name;
    private DateTime startDateTime;

    public Chronography(string name)
    {
        this.name = name;
        if (!IsHas()) return;
        var saved = PlayerPrefsDictionary.GetString(name, "");
        if (!DateTime.TryParseExact(saved, "o", CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out startDateTime)) SetStartTime();
    }

    public bool IsHas() => name.Length > 0 && PlayerPrefsDictionary.HasKey(name);

    public void SetStartTime() => SetStartTime(BrixTime.Now);

    public void SetStartTime(DateTime dateTime)
    {
        startDateTime = dateTime;
        PlayerPrefsDictionary.SetString(name, dateTime.ToString("o", CultureInfo.InvariantCulture));
    }

    /// <summary>Whole seconds, and the largest number there is for one that was never started.</summary>
    public int TimeSinceStart()
    {
        var (start, now) = (startDateTime.ToUniversalTime(), BrixTime.UtcNow);
        long saved = GameTimeManager.GetTimeStamp(start), counted = Moment.Begin(name, saved, GameTimeManager.GetTimeStamp(now));
        return (int)Math.Clamp((now - start).TotalSeconds + (saved - counted), 0, int.MaxValue);
    }

    public void Clean() => PlayerPrefsDictionary.Remove(name);
}
