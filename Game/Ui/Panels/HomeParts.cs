namespace Game;

/// <summary>The parts of the home screen. A panel says which of them stay in use beside it.</summary>
[Flags]
public enum HomeParts
{
    None = 0,

    /// <summary>What the player has, along the upper edge.</summary>
    Counters = 1,

    /// <summary>On the left: keys of the rack where something waits.</summary>
    Keys = 2,

    /// <summary>On the right: what ends soon.</summary>
    Offers = 4,

    /// <summary>Along the lower edge: the next tasks.</summary>
    Tasks = 8,

    /// <summary>The desk with the bell.</summary>
    Desk = 16,

    All = Counters | Keys | Offers | Tasks | Desk,
}
