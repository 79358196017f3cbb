namespace Game;

/// <summary>
/// A network that has advertisements to show. A call only asks. What comes of it is told as an <see cref="AdReport"/>, on the game's own thread and
/// never inside the call.
/// </summary>
public interface IAdNetwork
{
    /// <summary>The places for a kind of advertisement. Films that pay can have several, the most ordinary first.</summary>
    string[] Places(AdFormat format);

    /// <summary>Completes when it can be asked for advertisements.</summary>
    Wait Start();

    void Load(AdUnit unit);
    bool IsReady(AdUnit unit);
    void Show(AdUnit unit, string placement);

    /// <summary>Takes a banner away. Everything else ends by itself.</summary>
    void Hide(AdUnit unit);
}
