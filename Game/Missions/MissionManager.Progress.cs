namespace Game;

// How far the current tasks have come. What can be asked of the house is asked; only what has to be counted is saved.
public sealed partial class MissionManager
{
    private readonly Dictionary<int, Currency> counted = [];

    /// <summary>Counts something for all current tasks of that kind; <paramref name="id"/> is the building or other thing it happened to.</summary>
    public void UpdateMissionProgress(MissionConditionType type, Currency value, int id = Anything)
    {
        List<Mission> touched = [];
        foreach (var mission in current)
            if (mission.conditionType == type && mission.IsOpen && (id == Anything || mission.DataId == id)) touched.Add(mission);
        foreach (var mission in touched)
        {
            counted[mission.id] = type.IsSumType || type == MissionConditionType.NoblesReceived ? Counted(mission) + value : value;
            Recompute(mission);
            Tell(new MissionAdvanced(mission));
        }
        if (touched.Count > 0)
        {
            SaveProgress();
            UpdateTips();
        }
        Tell(new DeedDone(type, value, id));
    }

    public void UpdateMissionProgress(MissionConditionType type, int value, int id = Anything) => UpdateMissionProgress(type, new Currency(value), id);

    private Currency Counted(Mission mission) => counted.GetValueOrDefault(mission.id);

    private void Recompute(Mission mission) => mission.Reach(isEverythingDone ? mission.Target : AskHouse(mission) ?? Counted(mission));

    /// <summary>What the house itself knows of it, or nothing where it has to be counted.</summary>
    private static Currency? AskHouse(Mission mission)
    {
        var (economy, upgrades) = (GameManager.Economy, UpgradeManager.Instance);
        return mission.conditionType switch
        {
            MissionConditionType.UnlockBuild => new Currency(economy.GetOffer(mission.DataId) is { IsUnlock: true } ? 1 : 0),
            MissionConditionType.UpgradeUnit => new Currency(economy.GetLevel(mission.DataId)),
            MissionConditionType.UpgradeBuildingTotal => new Currency(upgrades.GetBuildUnitAllLevel(mission.DataId)),
            MissionConditionType.UpgradeWarehouseItems => new Currency(EventWarehouseMgr.Instance.GetWarehouse(mission.DataId)?.curlevel ?? 0),
            MissionConditionType.UpgradeEventSceneCar => new Currency(EventWarehouseMgr.Instance.CarLevel),
            MissionConditionType.NunNumber => new Currency(EventDormitoryMgr.Instance.NowNumber),
            MissionConditionType.UpgradeSkill => new Currency(EventSkillMgr.Instance.GetSkillStagingData(mission.DataId)?.Curlevel ?? 0),
            MissionConditionType.UnlockGoldUnit => new Currency(upgrades.GetUnlockGoldUnitCount()),
            MissionConditionType.RenovateCount or MissionConditionType.CompletedRepair when RepairCtrl.RestorePointAllCompled() => mission.Target,
            MissionConditionType.CompletedRepair => new Currency(RepairCtrl.GetAllCompletedCount()),
            _ => null,
        };
    }

    // Each place in the list has its key, so what the player works on is the same after a restart.
    private void SaveProgress()
    {
        for (int slot = 0; slot < Size; slot++)
        {
            if (slot < current.Count) PlayerPrefsDictionary.SetString(SlotKey(slot), $"{current[slot].id}|{Counted(current[slot])}");
            else if (PlayerPrefsDictionary.HasKey(SlotKey(slot))) PlayerPrefsDictionary.Remove(SlotKey(slot));
        }
    }

    private void RestoreCurrent()
    {
        counted.Clear();
        var saved = Enumerable.Range(0, Size).Select(slot => PlayerPrefsDictionary.GetString(SlotKey(slot), "").Split('|')).Where(parts => parts.Length == 2);
        foreach (var parts in saved)
        {
            if (!int.TryParse(parts[0], out int id) || Array.Find(missions, mission => mission.id == id) is not { } mission || !IsNext(mission)) continue;
            counted[id] = Currency.FromSave(parts[1]);
            Accept(mission);
        }
    }

    private Currency RememberIncome(Mission mission)
    {
        string key = $"{world}_Mission_BaseIncome_{mission.id}";
        if (!PlayerPrefsDictionary.HasKey(key)) PlayerPrefsDictionary.SetString(key, $"{FairIncome.Get((ResourcesType)mission.DataId)}");
        return Currency.FromSave(PlayerPrefsDictionary.GetString(key, ""));
    }

    private string SlotKey(int slot) => $"{world}_Mission_{slot}";
}
