namespace Game;

/// <summary>An element of the HUD, found by its name. One that is locked is never shown.</summary>
public class MainUITag : Widget
{
    public MainUITag(string name) => Node.Name = name;

    public bool IsUnlock { get; set; } = true;

    /// <summary>Whether it is of use now, and the player has never used it.</summary>
    public virtual bool IsNew => false;

    /// <summary>Runs after it was shown or hidden.</summary>
    public Action? OnDisableCallback { get; set; }

    public virtual void SetMainObjActive(bool isActive)
    {
        Active = isActive && IsUnlock;
        OnDisableCallback?.Invoke();
    }

    public virtual void Unlock()
    {
        IsUnlock = true;
        SetMainObjActive(true);
    }

    /// <summary>Takes it away again.</summary>
    public void Lock()
    {
        IsUnlock = false;
        SetMainObjActive(false);
    }
}
