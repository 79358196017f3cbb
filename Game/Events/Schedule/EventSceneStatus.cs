namespace Game;

/// <summary>How far an event is. It only ever goes on.</summary>
public enum EventSceneStatus
{
    None = 0,

    /// <summary>The event is known, and nobody is told of it yet.</summary>
    Active = 1,
    ComingSoon = 2,

    /// <summary>The world of the event is open.</summary>
    Doing = 4,

    /// <summary>The rewards of the event can be had.</summary>
    End = 8,

    /// <summary>The event is over for good.</summary>
    RewardEnd = 16,
}
