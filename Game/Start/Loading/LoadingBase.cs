namespace Game;

/// <summary>A screen that covers the world while it is loaded. Progress goes from 0 to 1.</summary>
public abstract class LoadingBase : Widget
{
    protected LoadingBase() => Place = Fill();

    public virtual void StartLoading() { }
    public virtual void SetLoadingProgress(float progress) { }
    public virtual float GetCurProgress() => 1;

    /// <summary>The world is ready: the screen lets the player in and goes.</summary>
    public virtual void EndLoading() { }
}
