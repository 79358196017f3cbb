namespace Game;

/// <summary>Something the player is to be told while he is away. The time counts seconds since 1970 in the player's time zone.</summary>
public readonly record struct Reminder(string Title, string Message, string Button, long Time);

/// <summary>Keeps what the player is to be reminded of while the game is in the background. Once he is back nothing of it is left.</summary>
public sealed class NotificationManager : SingleInstance<NotificationManager>
{
    private const int DaySeconds = 86_400;

    private readonly List<Reminder> reminders = [];

    public NotificationManager() => Node.Survives = true;

    public IReadOnlyList<Reminder> Reminders => reminders;

    protected override void OnCreate() => Listen(Stage.Device.Focused, focus =>
    {
        if (focus) reminders.Clear();
        else if (!NoviceGuidance.IsNull() && NoviceGuidance.Instance.isFinishGuide) Plan();
    });

    private void Plan()
    {
        Add(Texts.HouseIsFull, OfflinePanel.GetLongest());
        if (UpgradeManager.Instance.GetUnlockTimeMin() is > 0 and var seconds) Add(Texts.BuildingIsReady, seconds);
        foreach (var row in G.dc.gd.NotificationDatas) Add("Title", Texts.Of(row.title[Stage.Random.Next(row.title.Length)]), row.day * DaySeconds);
    }

    private void Add((string Title, string Message) words, int seconds)
    {
        Add(words.Title, words.Message, seconds);
        Stage.Log.Info($"The player is called back in {seconds} s: {words.Title}");
    }

    private void Add(string title, string message, int seconds) =>
        reminders.Add(new(title, message, Texts.GoThere, GameTimeManager.GetNowTimeStamp() + seconds));
}
