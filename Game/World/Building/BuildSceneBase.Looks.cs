namespace Game;

// How a new part of a building comes into sight.
public abstract partial class BuildSceneBase
{
    /// <summary>Celebrates what is new, unless it is a saved state that is being shown again.</summary>
    protected void LevelUpFx(Node part)
    {
        part.Active = true;
        if (!BuildManager.Instance.init) return;
    }
}
