using System.Globalization;

namespace Game;

/// <summary>
/// The time on the server. Between its answers it goes on with the seconds that really pass, so nobody gains anything by setting the
/// device's clock while playing. While the program is closed there is only that clock.
/// </summary>
public sealed class ServerTime : SingleInstance<ServerTime>
{
    private const string KeyServerUtc = "ST_ServerUtc", KeyLastUtc = "ST_LastUtc";

    // Where a clock was set back by more than this, it had been wrong before.
    private static readonly TimeSpan LongestSetBack = TimeSpan.FromDays(1);

    private static readonly Saved<bool> hasAnswered = new("ST_HasAnswered", false);

    private DateTime? serverTimeUtc;
    private double savedRealtime;

    public ServerTime() => Node.Survives = true;

    public DateTime NowUtc => serverTimeUtc?.AddSeconds(Clock.Elapsed - savedRealtime) ?? Clock.Utc;
    public DateTime NowLocal => Clock.ToLocal(NowUtc);

    private static Clock Clock => Stage.Current.Clock;

    /// <summary>Goes on from the last known time. If the device's clock was set back meanwhile, no time has passed.</summary>
    public override void Init()
    {
        if (!hasAnswered.Value) return; // what is saved is what the device said, right or wrong
        var away = Clock.Utc - Read(KeyLastUtc);
        Anchor(Read(KeyServerUtc) + (away < TimeSpan.Zero && away > -LongestSetBack ? TimeSpan.Zero : away));
    }

    /// <summary>Takes over the time of an answer.</summary>
    public void SyncServerTime(DateTime serverUtc)
    {
        hasAnswered.Value = true;
        Anchor(serverUtc);
        PlayerPrefsDictionary.Save();
    }

    /// <summary>Remembers both clocks before the program may end.</summary>
    public void Save()
    {
        Write(NowUtc);
        PlayerPrefsDictionary.Save();
    }

    public TimeSpan TimeUntilNextMidnightUTC() => NowUtc.Date.AddDays(1) - NowUtc;

    private void Anchor(DateTime utc)
    {
        (serverTimeUtc, savedRealtime) = (utc, Clock.Elapsed);
        Write(utc);
    }

    // What the server's clock said, and what ours said at that moment: only both together tell the time later.
    private static void Write(DateTime utc)
    {
        PlayerPrefsDictionary.SetString(KeyServerUtc, utc.Ticks.ToString(CultureInfo.InvariantCulture));
        PlayerPrefsDictionary.SetString(KeyLastUtc, Clock.Utc.Ticks.ToString(CultureInfo.InvariantCulture));
    }

    private static DateTime Read(string key)
    {
        var saved = PlayerPrefsDictionary.GetString(key, "");
        return long.TryParse(saved, out long ticks) && ticks >= 0 && ticks < DateTime.MaxValue.Ticks ? new DateTime(ticks, DateTimeKind.Utc) : Clock.Utc;
    }
}
