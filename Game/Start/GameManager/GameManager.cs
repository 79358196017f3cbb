namespace Game;

/// <summary>Runs one world: starts its features in their order, raises its ticks, and is the door to what the rest of the game asks of it.</summary>
public sealed partial class GameManager : SingleInstance<GameManager>
{
    /// <summary>The number of the world, which also says of what kind it is.</summary>
    public int WorldId { get; init; } = Worlds.First;

    /// <summary>What this world looks like.</summary>
    public Theme Theme { get => field ??= Themes.Of(WorldId); init; }

    /// <summary>Whether it starts a whole world. Without this it only serves what is tried out alone.</summary>
    public bool StartsWorld { get; init; }

    /// <summary>How analytics call this world.</summary>
    public string WorldLog => $"world_{WorldId}";

    /// <summary>The home screen, which lies over the world.</summary>
    public MainUI? mainUI { get; set; }

    /// <summary>Whether the player's wallet and the tables of the world have been read.</summary>
    public bool isLoadDataComplete { get; private set; }

    /// <summary>All units are set up, and what needs them has started.</summary>
    public bool isInitComplete { get; private set; }

    /// <summary>The world has started to the very end.</summary>
    public bool AllInit { get; private set; }

    /// <summary>The world has just been entered: popups that greet the player wait.</summary>
    public bool isFreshEnter { get; private set; }

    /// <summary>The home screen has shown everything the player has unlocked.</summary>
    public bool IsFinishUnlock { get; set; }

    /// <summary>No panel keeps touches from the world.</summary>
    public bool isCanControl => UIWindown.Instance.IsWorldFree;

    /// <summary>Gestures in the world are read.</summary>
    public bool isUserInput { get; set; } = true;

    /// <summary>Told of every press, wherever it is.</summary>
    public Action? ClickCallBack { get; set; }

    /// <summary>What the world earns may have changed.</summary>
    public Signal IncomeCallback { get; } = new();

    /// <summary>What is peculiar to worlds like this one.</summary>
    public static WorldKind Kind => WorldKind.Of(Instance.WorldId);

    /// <summary>What can be bought in this world.</summary>
    public static IEconomy Economy => Kind.Economy;

    /// <summary>Goes to another world, or starts this one anew.</summary>
    public void SwitchScene(int level)
    {
        if (Kind.IsEvent) LoadingManager.Instance.IsEventBack = true;
        LoadingManager.Instance.GotoWorldLoading(level);
    }

    protected override void OnCreate()
    {
        isFreshEnter = StartsWorld;
        LoadData();
    }

    protected override void OnStart()
    {
        if (StartsWorld) EnterWorld();
    }
}
