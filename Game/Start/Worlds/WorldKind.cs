namespace Game;

/// <summary>
/// What differs between the worlds of the house and those of events. Shared code asks here for the very thing it needs, so that a rule about one kind of
/// world stands in one place.
/// </summary>
public abstract class WorldKind
{
    private const int LastHome = 1000;

    private static readonly WorldKind atHome = new HomeKind(), inEvent = new EventKind();

    /// <summary>What is earned and bought there ends with the event. This is for what exists in one kind only; what differs has a member of its own.</summary>
    public bool IsEvent => this is EventKind;

    /// <summary>The home screen.</summary>
    public abstract MainUI Screen { get; }

    /// <summary>Who sells there.</summary>
    public abstract IEconomy Economy { get; }

    /// <summary>How a day passes.</summary>
    public abstract WorldDay Day { get; }

    /// <summary>The clock by which the time away is measured.</summary>
    public abstract DateTime Now { get; }

    /// <summary>The home world in which the game goes on when the player leaves, or comes back after a long pause.</summary>
    public abstract int HomeWorld { get; }

    /// <summary>How many tasks the player works on.</summary>
    public abstract int TasksAtOnce { get; }

    /// <summary>Percent that tasks pay more just now.</summary>
    public abstract int TaskBonus { get; }

    /// <summary>How many times everything pays by a boost of this world; 0 without one.</summary>
    public abstract int Boost { get; }

    /// <summary>What the house earns in a minute, wherever the player is.</summary>
    public abstract Currency HouseIncome { get; }

    /// <summary>Bags that come and go in the shop.</summary>
    public abstract LockResPackData[] Packs { get; }

    /// <summary>What the player is asked before he leaves.</summary>
    public abstract Phrase LeaveQuestion { get; }

    public static WorldKind Of(int world) => world > LastHome ? inEvent : atHome;

    /// <summary>Everything that stands there.</summary>
    public abstract Component MakeScene();

    /// <summary>Starts the features in their order.</summary>
    public abstract Routine Start(GameManager game);

    /// <summary>Begins to offer help for films.</summary>
    public abstract void OfferFilms();

    /// <summary>Gives newcomers what they get beside the first money.</summary>
    public abstract void Welcome(GameManager game);

    /// <summary>Tells the player what was earned while he was away.</summary>
    public abstract void WelcomeBack(int secondsAway);

    /// <summary>The player has agreed to leave.</summary>
    public abstract void Leave();

    /// <summary>What helps the player to find his way there.</summary>
    public abstract Component[] MakeHelpers();
}

/// <summary>How a day passes in a world: how many seconds it lasts, the hour at which newcomers arrive, and who works when.</summary>
public sealed record WorldDay(float Seconds, float FirstHour, DayRoutine? Routine = null);
