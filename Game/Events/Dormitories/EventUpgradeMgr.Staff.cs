namespace Game;

// Who works where.
public sealed partial class EventUpgradeMgr
{
    /// <summary>Sends the nuns back to where they worked when the player left.</summary>
    public void InitDispatchNuns() => EventDormitoryMgr.Instance.BeginWork();

    /// <summary>Sends one more nun to work in a building, or says why nobody goes.</summary>
    public bool DispatchNuns(int bid)
    {
        if (BuildingDic.GetValueOrDefault(bid) is not { } building) return false;
        if (building.NowPeopleNumber >= building.OpenPeopleNumber)
        {
            if (building.LockPeopleLimit.Count > 0) ToastManager.Show(Texts.DirectorMustLearn());
            return false;
        }
        if (EventDormitoryMgr.Instance.Unassigned == 0 || !EventDormitoryMgr.Instance.NunsWork(bid)) // some may not have set out to their work yet
        {
            ToastManager.Show(Texts.NobodyIsFree());
            return false;
        }
        building.NowPeopleNumber++;
        return true;
    }

    /// <summary>Calls one of them home.</summary>
    public void ResetNuns(int bid)
    {
        if (BuildingDic.GetValueOrDefault(bid) is not { NowPeopleNumber: > 0 } building) return;
        building.NowPeopleNumber--;
        EventDormitoryMgr.Instance.ResetNuns(bid);
    }
}
