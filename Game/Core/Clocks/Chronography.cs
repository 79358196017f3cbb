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
        if (!DateTime.TryParseExact(saved, "o", CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out startDateTime) || TimeSinceStart() < 0)
            SetStartTime(); // the clock was wrong, and nobody is to wait until it gets there again
    }

    public bool IsHas() => name.Length > 0 && PlayerPrefsDictionary.HasKey(name);

    public void SetStartTime() => SetStartTime(BrixTime.Now);

    public void SetStartTime(DateTime dateTime)
    {
        startDateTime = dateTime;
        PlayerPrefsDictionary.SetString(name, dateTime.ToString("o", CultureInfo.InvariantCulture));
    }

    /// <summary>Whole seconds, and the largest number there is for one that was never started.</summary>
    public int TimeSinceStart() => (int)Math.Min((BrixTime.UtcNow - startDateTime.ToUniversalTime()).TotalSeconds, int.MaxValue);

    public void Clean() => PlayerPrefsDictionary.Remove(name);
}
