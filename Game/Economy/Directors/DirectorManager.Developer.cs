namespace Game;

// Directors who come without cards, reached only from the developer's workbench.
public sealed partial class DirectorManager
{
    public void UnlockAllDirector()
    {
        GM.IsUnlockDirector = true;
        foreach (var director in active.Where(director => director.level <= 0)) Change(director.UpgradeFree);
    }
}
