using Engine;
using Game;

namespace Tests;

/// <summary>A player whose stars open the fair, and weeks that pass in no time. He is at home or at the fair, and the program can end at any moment.</summary>
internal sealed class FairWeek
{
    public const int Home = Worlds.Bright, Fair = Worlds.Harvest;

    private DateTime now = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);

    public FairWeek(int stars = 6, Saves? saves = null)
    {
        Saves = saves ?? new Saves();
        Saves.Set(Keys.Star.Name, stars);
        Start();
    }

    public Saves Saves { get; }
    public Stage Stage { get; private set; } = null!;

    public static EventSceneEnterManager Events => EventSceneEnterManager.Instance;
    public static EventMilestoneManager Milestones => EventMilestoneManager.Instance;
    public static int Diamonds => G.dc.GetItemInt(G.DIAMOND);
    public static EventSceneStatus Status => Events.curEventSceneData?.sceneStatus ?? EventSceneStatus.None;

    /// <summary>Begins in a world, after whatever has ended the program before. Most of its features are not needed here.</summary>
    public void Start(int world = Home)
    {
        Open(world, isWhole: false);
        Events.Init();
        GameManager.InitFinishAction.Send();
        Pass(hours: 0);
    }

    /// <summary>Goes to the fair, which has everything but what can be seen there.</summary>
    public void VisitWholeFair()
    {
        Events.EnterEventScene();
        Open(Fair, isWhole: true);
        Stage.Root.Add(new LanguageManager());
        Stage.Play(seconds: 10);
    }

    private void Open(int world, bool isWhole)
    {
        Stage = new Stage(new Clock { Wall = () => now }, Saves) { Random = new Random(1) };
        Stage.Root.Add(new GameManager { WorldId = world, StartsWorld = isWhole });
    }

    /// <summary>Lets time pass, or turns the clock back.</summary>
    public void Pass(double hours)
    {
        now = now.AddHours(hours);
        Stage.Play(seconds: 2.2f);
    }

    /// <summary>A server names a fair of three days that begins in so many hours.</summary>
    public void Announce(int number, double beginsIn)
    {
        const int Day = 24 * 60;
        Events.SetEventSceneData(number, number, Fair, now.AddHours(beginsIn), comingSoon: 60, 3 * Day, Day, 3 * Day);
    }

    /// <summary>Goes to the fair and earns so much there.</summary>
    public void EarnAtTheFair(int money)
    {
        Assert.Equal(EventSceneStatus.Doing, Status);
        Events.EnterEventScene();
        Start(Fair);
        House.Give(ResourcesType.Money, money);
        Start();
    }
}
