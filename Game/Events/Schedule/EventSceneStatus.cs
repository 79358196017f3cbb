namespace Game;

/// <summary>How far an event is. It only ever goes on.</summary>
public enum EventSceneStatus
{
    None = 0,

    /// <summary>It is known, and nobody is told of it yet.</summary>
    Active = 1,
    ComingSoon = 2,

    /// <summary>Its world is open.</summary>
    Doing = 4,

    /// <summary>Its rewards can be had.</summary>
    End = 8,

    /// <summary>It is over for good.</summary>
    RewardEnd = 16,
}
