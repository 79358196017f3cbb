namespace Game;

/// <summary>The guests of a merge event behind their long table. It fills with what has been delivered, and every delivery is cheered.</summary>
public sealed class Feast : Component
{
    private const int Places = 6;
    private const float Apart = 1.12f, SlideSeconds = 0.9f, CheerSeconds = 2.9f, FarEnd = 4.2f;

    private static readonly string[] Habits = ["Talk3", "EmotionHappy", "LH_Idle", "Talk3", "EmotionHappy"];

    private readonly Func<int> delivered;
    private readonly Node[] helpings;
    private readonly Node latest;
    private readonly Figure[] guests;
    private Wait? cheering;

    public Feast(MergeSeason season, Func<int> delivered)
    {
        this.delivered = delivered;
        helpings = [.. Enumerable.Range(0, Places).Select(i => new Node
        {
            At = new((i - (Places - 1) / 2f) * Apart * 0.94f, 0.68f, 0.62f),
            Yaw = 20 * i,
            Scale = 0.2f,
            Children = [new Model(season.Last.Shape)],
        })];
        latest = new Node { At = new(0, 0.68f, 0.8f), Scale = 0, Children = [new Model(season.Last.Shape)] };
        guests = [.. season.Guests.Select((who, i) => new Figure(Motions.Find(Habits[i]))
        {
            Limbs = Bodies.Find(who, i, i).Dress(Outfit.Everyday),
            At = new((i - 2) * Apart, 0, 0),
            Yaw = 8 * (2 - i),
        })];
        Children =
        [
            new Model(new Shape(mesh =>
            {
                mesh.Box(new(0, 0, 0.62f), new(10, 0.62f, 0.62f), season.Cloth, 0.04f);
                for (int i = 0; i < 40; i++) mesh.Box(new(0.25f * i - 4.875f, 0.36f, 0.94f), new(0.125f, 0.26f, 0.02f), 0xFFF6E2, 0.005f);
                mesh.Box(new(0, 0.6f, 0.62f), new(10, 0.07f, 0.72f), 0xFFF6E2, 0.02f);
            })),
            .. guests,
            .. helpings,
            latest,
        ];
    }

    /// <summary>One more slides down the table, and everybody cheers.</summary>
    public void Serve()
    {
        cheering?.Stop();
        cheering = Run(Cheer());
    }

    protected override void OnUpdate()
    {
        for (int i = 0; i < helpings.Length; i++) helpings[i].Active = i < delivered();
    }

    private async Routine Cheer()
    {
        latest.Scale = 0.34f;
        await this.Tween(SlideSeconds, share => latest.At = latest.At with { X = FarEnd * (1 - share) }, Ease.OutCircle);
        for (int i = 0; i < guests.Length; i++) guests[i].Play(Motions.Find("EmotionHappy"), 0.13f * i);
        await Seconds(CheerSeconds);
        latest.Scale = 0; // somebody has had it
        for (int i = 0; i < guests.Length; i++) guests[i].Play(Motions.Find(Habits[i]));
    }
}
