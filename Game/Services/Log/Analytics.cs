namespace Game;

/// <summary>
/// What the makers would like to know about how the game is played. Nobody collects it: it lies in a file beside the saved game,
/// and the last events are kept for developers.
/// </summary>
public sealed partial class Analytics : SingleInstance<Analytics>
{
    private const int Kept = 200;
    private const float WriteSeconds = 2;

    private readonly Queue<Report> events = [];
    private readonly EventLog? file;

    public Analytics()
    {
        Node.Survives = true;
        if (Stage.Current.Saves.Folder is { } folder) file = new EventLog(Path.Combine(folder, "events.log"));
    }

    /// <summary>The last events, oldest first.</summary>
    public IReadOnlyCollection<Report> Events => events;

    public void Send(string name, params ReadOnlySpan<Property> properties)
    {
        var report = new Report(Stage.Clock.Utc, name, properties.ToArray());
        events.Enqueue(report);
        if (events.Count > Kept) events.Dequeue();
        file?.Add(report);
    }

    protected override void OnCreate()
    {
        HearTheHouse();
        HearFeatures();
        HearTheShop();
        HearEvents();
        HearAds();
        Run(ReportSession());
        Listen(Stage.Device.Quitting, () => Send("app_end"));
        if (file is null) return;
        Run(Follow());
        Listen(Stage.Device.Quitting, file.Close);
    }

    private async Routine Follow()
    {
        while (true)
        {
            await RealSeconds(WriteSeconds);
            _ = file!.Write();
        }
    }
}
