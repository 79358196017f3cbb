namespace Game;

/// <summary>How far a show is, on the stage as in the park.</summary>
public enum LiveHouseType
{
    /// <summary>Nobody has come for the next one yet.</summary>
    WaitToPlay = 0,

    /// <summary>The show begins in a moment; visitors are still let in.</summary>
    WaitOrMax = 1,
    Run = 2,

    /// <summary>Everybody has paid and is leaving.</summary>
    End = 3,
}
