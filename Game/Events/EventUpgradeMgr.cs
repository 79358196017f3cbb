namespace Game;

/// <summary>Buildings and units of an event. There are none yet, so they are ready at once.</summary>
public sealed class EventUpgradeMgr : SingleInstance<EventUpgradeMgr>
{
    public int SelectBuildingId { get; set; } = -1;
    public int SelectUnitId { get; set; } = -1;

    public void InitUnit() => LoadingManager.isLoadSceneFinish = true;
    public void InitDispatchNuns() { }
    public void ShowUIFormBuildId(int BId) { }

    public int GetBuildSeat(int Bid) => 0;
    public int GetIconIndex(int uid) => 0;
    public int GetUnitLevel(int uid) => 0;
}
