namespace Game;

// Going from world to world.
public sealed partial class GameManager
{
    /// <summary>Goes to another world, or starts this one anew.</summary>
    public void SwitchScene(int level)
    {
        if (!IsMainScene()) LoadingManager.Instance.IsEventBack = true;
        LoadingManager.Instance.GotoWorldLoading(level);
    }
}
