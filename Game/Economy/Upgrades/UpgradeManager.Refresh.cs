namespace Game;

// What can be bought is worked out after every change, and only then.
public sealed partial class UpgradeManager
{
    private bool isPaying, isJudging;

    /// <summary>After a level has changed: everything is judged again, since others may have waited for it.</summary>
    public void UpgardAfterDo(bool NeedBuildingUpdate)
    {
        if (isJudging) return; // a unit that opens meanwhile gains a level, which calls this again
        ReviewAll();
        if (SelectBuildingId > 0) ChangeUnitId(SelectUnitId);
        GameManager.Instance.IncomeCallback.Send();
    }

    /// <summary>After a balance has changed.</summary>
    public void ResourceUpdate()
    {
        if (isPaying) return; // the level that is being paid for comes at once
        foreach (var unit in UnitDic.Values) unit.ReviewPrice();
    }

    /// <summary>After a director has changed.</summary>
    public void ReviewAfterDirector() => ReviewAll();

    private void ReviewAll()
    {
        isJudging = true;
        try
        {
            foreach (var unit in UnitDic.Values) unit.ReviewStatus();
        }
        finally
        {
            isJudging = false;
        }
        ResourceUpdate();
    }
}
