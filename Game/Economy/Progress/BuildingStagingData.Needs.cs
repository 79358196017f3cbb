namespace Game;

// A building grows once its units have come far enough.
public sealed partial class BuildingStagingData
{
    /// <summary>How far the units have come on the way to the next level; exactly 1 when all of them are there.</summary>
    public float NowProgress
    {
        get
        {
            var needs = Row(curLevel);
            if (curLevel == 0 || needs.NeedIdList.Count == 0) return 0;
            float sum = 0;
            for (int i = 0; i < needs.NeedIdList.Count; i++)
            {
                int id = needs.NeedIdList[i], level = needs.NeedLevelList[i], start = Math.Clamp(LevelBefore(id), 0, level);
                sum += start == level ? 1 : Math.Clamp((float)(UpgradeManager.Instance.GetUnitLevel(id) - start) / (level - start), 0, 1);
            }
            return sum / needs.NeedIdList.Count;
        }
    }

    /// <summary>The first unit that still keeps the building from its next level, with the level it has to reach.</summary>
    public (UnitStagingData Unit, int Level)? Missing
    {
        get
        {
            var needs = Row(curLevel);
            for (int i = 0; i < needs.NeedIdList.Count; i++)
                if (UpgradeManager.Instance.GetUnitLevel(needs.NeedIdList[i]) < needs.NeedLevelList[i])
                    return (UpgradeManager.Instance.UnitDic[needs.NeedIdList[i]], needs.NeedLevelList[i]);
            return null;
        }
    }

    /// <summary>The level a unit needs for the building's next one, or -1 when it is not asked for any.</summary>
    public int GetLimitLevel(int uid) => NeededLevel(Row(curLevel), uid, missing: -1);

    private static int NeededLevel(BuildUpgradeData row, int uid, int missing)
    {
        int index = row.NeedIdList.IndexOf(uid);
        return index < 0 ? missing : row.NeedLevelList[index];
    }

    /// <summary>What the level before has asked of a unit.</summary>
    private int LevelBefore(int uid) => curLevel <= 1 ? 0 : NeededLevel(Row(curLevel - 1), uid, missing: 0);
}
