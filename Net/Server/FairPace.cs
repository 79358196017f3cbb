namespace Net;

/// <summary>
/// How long the first fair is announced, how long each lasts, how long its rewards can be had afterwards, and how often there is one. Between two there is
/// always one to look forward to.
/// </summary>
public sealed record FairPace(TimeSpan ComingSoon, TimeSpan Duration, TimeSpan RewardEnd, TimeSpan Every)
{
    public static readonly FairPace
        Weekly = new(TimeSpan.FromHours(1), TimeSpan.FromDays(3), TimeSpan.FromDays(1), TimeSpan.FromDays(7)),
        InMinutes = new(TimeSpan.FromMinutes(1), TimeSpan.FromMinutes(10), TimeSpan.FromMinutes(5), TimeSpan.FromMinutes(20)); // to see a whole one
}
