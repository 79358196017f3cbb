namespace Game;

// Showing the player a building or a unit.
public sealed partial class GameManager
{
    private const float FramingSeconds = 0.6f;

    /// <summary>
    /// Turns the camera to a unit, as wide as its framing says or as <paramref name="orthoSize"/> does. Over when the view is there,
    /// and at once when the unit has no framing.
    /// </summary>
    public Wait UpdateCamera(int unitid, CameraPosType cameraPosType, float orthoSize = 0)
    {
        if (!ShotManager.Instance.GetNowLevelPos(unitid, cameraPosType, out var pos, out float size))
        {
            var nothing = new Wait(this);
            nothing.Complete();
            return nothing;
        }
        if (orthoSize != 0) size = orthoSize;
        if (cameraPosType == CameraPosType.Close) CameraManager.Instance.StretchSizeByTime(size, FramingSeconds);
        else CameraManager.Instance.MoveSizeByTime(size, FramingSeconds);
        return CameraManager.Instance.MoveToLookatPointByTime(pos, FramingSeconds);
    }

    public Wait ChangeUpdateCamera(int unitId) => UpdateCamera(unitId, CameraPosType.Normal);

    /// <summary>The panel has been closed.</summary>
    public void CloseUpdateCamera(int unitId)
    {
        UpdateCamera(unitId, CameraPosType.Close);
        UpgradeTipsMgr.Instance.HideAll();
    }
}
