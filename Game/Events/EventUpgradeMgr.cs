namespace Game;

/// <summary>Buildings and units of an event. There are none, so they are ready at once.</summary>
public sealed class EventUpgradeMgr : SingleInstance<EventUpgradeMgr>
{
    public void InitUnit() => LoadingManager.isLoadSceneFinish = true;
    public void InitDispatchNuns() { }
    public void ShowUIFormBuildId(int BId) { }
}
