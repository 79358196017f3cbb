namespace Game;

// What the player has earned so far is shown. Nothing of this is saved: it follows from stars and tasks at every start.
public abstract partial class MainUI
{
    private readonly List<string> lstInitWaittingUnlock = [];

    /// <summary>Shows an element, or switches on the feature of that name.</summary>
    public void UnlockMainUI(string name)
    {
        if (IsInit) GetTag(name)?.Unlock();
        else if (!lstInitWaittingUnlock.Contains(name)) lstInitWaittingUnlock.Add(name);
    }
}
