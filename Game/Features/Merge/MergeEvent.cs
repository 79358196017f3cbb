using System.Globalization;

namespace Game;

/// <summary>
/// A merge event as it is played: when it is, what lies on its board, what waits in its larder, and what deliveries have brought. All of that is kept from one
/// year to the next.
/// </summary>
public sealed partial class MergeEvent(string name, MergeSeason season)
{
    private const int DaySeconds = 24 * 60 * 60;

    private readonly CP_BaseData table = DataManager.ReadObject<CP_BaseData>($"GameData/{name}_data");

    // Set by developers only: otherwise it is when the table says, every year.
    private readonly Saved<float> begins = new($"GMSTime{name}", 0), ends = new($"GMETime{name}", 0);

    public string Name => name;
    public MergeSeason Season => season;

    public bool IsOn => Now >= Begins && Now < Ends;
    public float SecondsLeft => MathF.Max(Ends - Now, 0);

    private static long Now => GameTimeManager.GetNowTimeStamp();
    private long Begins => begins.Value > 0 ? (long)begins.Value : InThisYear(table.StartTimeStr);
    private long Ends => ends.Value > 0 ? (long)ends.Value : InThisYear(table.EndTimeStr);

    /// <summary>0 on the first day, -1 on the second, as reports have it.</summary>
    private int Day => (int)(Begins - Now) / DaySeconds;

    /// <summary>Time passes in which it is on: a second, or as long as the player was away or in another world.</summary>
    public void Pass()
    {
        int seconds = (int)Moment.Since(lastSecond, BrixTime.UtcNow);
        Moment.Save(lastSecond, BrixTime.UtcNow);
        PassOnBoard(seconds);
        toFilm.Value = Math.Max(toFilm.Value - seconds, 0);
        Restock(seconds);
    }

    public void BeginDay() => films.Value = 0;

    /// <summary>What a developer can do to it: it is on for two weeks from now, unless that has been done before.</summary>
    public void GMOpen()
    {
        if (begins.Value > 0) return;
        (begins.Value, ends.Value) = (MathF.BitDecrement(Now), Now + 14 * DaySeconds); // a float knows only every second minute
    }

    /// <summary>Has the season end two minutes after it has begun.</summary>
    public void GMTime() => ends.Value = Begins + 120;

    // The year of the table's text would be that of the device.
    private static long InThisYear(string day) =>
        DateTime.TryParse(day, CultureInfo.InvariantCulture, out var date) ? GameTimeManager.GetTimeStamp(date.AddYears(BrixTime.Now.Year - date.Year)) : 0;
}
