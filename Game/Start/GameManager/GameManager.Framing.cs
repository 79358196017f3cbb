namespace Game;

// Showing the player a building or a unit.
public sealed partial class GameManager
{
    private const float FramingSeconds = 0.6f, CloserSeconds = 0.7f, AdmireSeconds = 1, BackSeconds = 0.3f;

    /// <summary>
    /// Turns the camera to a unit, as wide as its framing says or as <paramref name="orthoSize"/> does. Over when the view is there,
    /// and at once when the unit has no framing.
    /// </summary>
    public Wait UpdateCamera(int unitId, CameraPosType cameraPosType, float orthoSize = 0)
    {
        if (!ShotManager.Instance.GetNowLevelPos(unitId, cameraPosType, out var pos, out float size))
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

    /// <summary>The panel has been closed. The view becomes as wide as its framing says or as <paramref name="orthoSize"/> does.</summary>
    public void CloseUpdateCamera(int unitId, float orthoSize = 0)
    {
        UpdateCamera(unitId, CameraPosType.Close, orthoSize);
        UpgradeTipsMgr.Instance.HideAll();
    }

    /// <summary>The camera looks at what changes and comes back. The sheet in which it was bought makes way meanwhile.</summary>
    public void ShowFromAbove(int id, CameraPosType view, BuildingSheet sheet, Action? change = null)
    {
        mainUI?.AllPanelShow(false);
        UpgradeTipsMgr.Instance.HideAll();
        UpdateCamera(id, view);
        sheet.StepAside();
        if (change is not null) Delay(CloserSeconds, change); // whatever goes wrong in it, the sheet comes back
        Run(ComeBack(CloserSeconds + (change is null ? BackSeconds : AdmireSeconds), sheet));
    }

    private async Routine ComeBack(float seconds, BuildingSheet sheet)
    {
        await Seconds(seconds);
        if (!sheet.IsOpen) // closed meanwhile
        {
            if (!UIWindown.Instance.HavePanel()) mainUI?.AllPanelShow(true);
            return;
        }
        _ = ChangeUpdateCamera(sheet.Subject);
        sheet.SlideBack();
        mainUI?.ShowPanelAndUpdateUI(sheet);
        UpgradeTipsMgr.Instance.ShowTipAfterUpgard(sheet.Subject);
    }
}
