namespace Game;

// Whoever goes back further than the world is asked whether to leave it.
public sealed partial class UIWindown
{
    /// <summary>The back key closes what is in front, like its own close button; with nothing open it asks whether to leave.</summary>
    public void HideCurUI()
    {
        if (!CloseFront()) UIManager.Open<QuitPanel>();
    }
}
