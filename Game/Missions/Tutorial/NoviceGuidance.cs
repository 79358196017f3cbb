namespace Game;

/// <summary>
/// The first lesson of a world, and short ones that come later. Only one is given at a time, and one that was cut short begins anew.
/// Until the first lesson is over much of the game holds back.
/// </summary>
public sealed partial class NoviceGuidance : SingleInstance<NoviceGuidance>
{
    private const float CalmSeconds = 0.4f; // greetings come one after another

    private Wait? first, lesson;

    /// <summary>The first lesson of this world is over. Where a world is only looked at, there is none.</summary>
    public bool isFinishGuide { get; set; } = true;

    /// <summary>Some lesson is being given right now.</summary>
    public bool isNoviceGuide => !isFinishGuide || lesson is { IsOver: false };

    /// <summary>Taps on buildings count.</summary>
    public bool isCanClickBuild { get; set; } = true;

    /// <summary>Times everybody's walking speed.</summary>
    public float guideSpeedMul { get; set; } = 1;

    /// <summary>No lesson is being given, nothing is open, and nothing waits to be shown.</summary>
    public bool IsFree => !isNoviceGuide && UIManager.IsCalm;

    private static int World => GameManager.Instance.WorldId;

    /// <summary>An unfinished first lesson of that world begins with an empty house.</summary>
    public static bool StartsAnew(int world) => world == Worlds.Snow;

    /// <summary>Whether the first lesson of a world has ever been finished.</summary>
    public static bool HasFinishedGuide(int world = 0) => PlayerPrefsDictionary.GetInt(FinishedKey(world), 0) == 1;

    /// <summary>Spares the player the first lesson of a world.</summary>
    public static void Skip(int world) => PlayerPrefsDictionary.SetInt(FinishedKey(world), 1);

    public override void Init()
    {
        if (World == Worlds.First) Keys.KnowsWorld(World).Value = true; // nobody has to be told of where he began
        if (HasFinishedGuide() || !(GameManager.Kind.IsEvent || GameManager.Instance.IsFirstInitGame()) || FindFirstLesson() is not { } give) return;
        if (StartsAnew(World))
        {
            G.dc.CleanAllItem();
            UpgradeManager.GuideClearData(World);
            FollowFamily();
        }
        isFinishGuide = false;
        GameManager.Instance.mainUI?.GuidanceStartHide();
        first = Run(GiveFirst(give));
    }

    /// <summary>
    /// Gives a short lesson as soon as it is due, no other is being given and nothing else is to be seen. <paramref name="isKnown"/> is noted at its end, so
    /// that one that was cut short is given again another time.
    /// </summary>
    public void Teach(Saved<bool> isKnown, Func<Routine> give, Func<bool>? isDue = null)
    {
        if (!isKnown.Value) Run(GiveInTurn());

        async Routine GiveInTurn()
        {
            do
            {
                await Until(CanBegin);
                await RealSeconds(CalmSeconds);
            }
            while (!CanBegin());
            if (isKnown.Value) return; // he has found out meanwhile
            await TeachHere(isKnown, give);
        }

        bool CanBegin() => IsFree && isDue?.Invoke() != false;
    }

    /// <summary>
    /// Gives a lesson at once, in a panel that has just opened. What a panel runs in OnEnable ends with it, and then the lesson is given again the next time.
    /// </summary>
    public async Routine TeachHere(Saved<bool> isKnown, Func<Routine> give)
    {
        await (lesson = give());
        isKnown.Value = true;
    }

    /// <summary>Ends what is being taught, though nobody has learnt it. It begins anew another time.</summary>
    public void BreakOff()
    {
        lesson?.Stop();
        first?.Stop();
        talk?.Destroy();
    }

    private static string FinishedKey(int world) => $"noviceGuidance_{(world == 0 ? World : world)}";

    /// <summary>What this world begins with; nothing where there are no words for it.</summary>
    private Func<Routine>? FindFirstLesson() => G.dc.gsd.guideTalls.Length == 0 ? null : World switch
    {
        Worlds.Snow => GoWithTheFamily,
        Worlds.Bright => OpenTheGate,
        Worlds.Ember => Greet,
        Worlds.Harvest => OpenTheFair,
        _ => null,
    };

    private async Routine GiveFirst(Func<Routine> give)
    {
        GameManager.Instance.isUserInput = false;
        await Until(() => GameManager.Economy.IsInitUnit && LoadingManager.isLoadingFinish);
        await NextFrame();
        var given = give();
        await Until(() => given.IsOver); // whatever has cut it short, the player can play from now on
        EndFirst();
    }

    private void EndFirst()
    {
        isFinishGuide = true;
        Skip(World);
        GameManager.Instance.isUserInput = true;
        GameManager.Instance.mainUI?.GuidanceEndShow();
        Tell(new GuideFinished());
    }
}
