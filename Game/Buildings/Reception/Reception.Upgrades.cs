namespace Game;

// What the player buys here.
public sealed partial class Reception
{
    private const float ShortestCreateTime = 5;

    /// <summary>The lines of families at all desks in service, and those that wait for them to be bought.</summary>
    public List<CQueue> CivilianQueues { get; } = [];

    public List<CQueue> NunQueues { get; } = [];

    /// <summary>Desks in service.</summary>
    public int UnlockTableNumber { get; private set; }

    public override void UnitUpGrade(int id, int unitLevel)
    {
        base.UnitUpGrade(id, unitLevel);
        switch (BuildUnitId.GetUnitType(id))
        {
            case UnitType.ReceptionNumsNumber: MaxNunNumber = (int)UpgradeManager.Instance.GetUnitEffect(id); break;
            case UnitType.ReceptionTime or UnitType.ReceptionFrequency: UpdateBuildingTime(); break;
            case UnitType.ReceptionIncomeDecoration when unitLevel > 0: UnitEvolve(id, unitLevel); break;
            case UnitType.ReceptionLimit: OpenDesks((int)UpgradeManager.Instance.GetUnitEffect(id)); break;
        }
    }

    public override void UpdateBuildingTime()
    {
        var upgrades = UpgradeManager.Instance;
        CreateTime = MathF.Max(ShortestCreateTime, upgrades.GetUnitTime(BuildUnitId.ReceptionFrequency, false, false));
        WorkTime = upgrades.GetUnitTime(BuildUnitId.ReceptionTime, false, false);
        WaitTimeGo = upgrades.GetUnitTime(DirectorEffectType.ReceptionWaitTime, unitId, G.dc.gsd.sceneBase.ReceptionWaitTimeToGo);
        cuttime = upgrades.GetUnitTime(DirectorEffectType.ReceptionAutoNewCivilian, unitId, G.dc.gsd.civilianCD.cd);
    }

    /// <summary>Changes how many people fit into each line of a part.</summary>
    public void UpdateZoneMaxNumber(int id, int maxnumber) => receptionZones.Find(zone => zone.id == id)?.MaxNumber = maxnumber;

    public override void CreateGreenMode(int id)
    {
        if (BuildUnitId.GetUnitType(id) == UnitType.ReceptionLimit && VisibleDesks?.ElementAtOrDefault(UnlockTableNumber) is { } next)
            UpgradeTipsMgr.Instance.ShowNextUpgradeTip(id, next.Position);
        else if (BuildUnitId.GetUnitType(id) == UnitType.ReceptionIncomeDecoration && UpgradeManager.Instance.GetLevel(id) <= 0)
            UpgradeTipsMgr.Instance.ShowNextUpgradeTip(id, GetUnit(id)!.Position);
    }

    protected override void OnStart() => GetUnit(BuildUnitId.ReceptionIncome)!.AddAction(UpdateTable);

    private IReadOnlyList<Node>? VisibleDesks => GetUnit(BuildUnitId.ReceptionIncome)!.curEvolveModel?.Find<Seat>()?.gameObjects;

    private void OpenDesks(int count)
    {
        while (count > CivilianQueues.Count && receptionZones.Count < zones.Length) CreateZone();
        int left = count;
        foreach (var zone in receptionZones)
        {
            if (left == 0) break;
            zone.AddUnlockNumber(ref left);
        }
        UnlockTableNumber = count;
        UpdateTable();
    }

    private void CreateZone()
    {
        var zone = zones[receptionZones.Count];
        zone.MaxNumber = G.dc.gsd.sceneBase.ReceptionMaxNumber;
        zone.Desks[0].CivilianQueues.NeedEmoji = IsGuideOver;
        receptionZones.Add(zone);
        CivilianQueues.AddRange(zone.Desks.Select(desk => desk.CivilianQueues));
        NunQueues.AddRange(zone.Desks.Select(desk => desk.NunQueues));
    }

    /// <summary>The desks that have not been bought yet stand there under a cloth.</summary>
    private void UpdateTable()
    {
        for (int i = 0; i < unboughtDesks.gameObjects.Count; i++) unboughtDesks.gameObjects[i].Active = i >= UnlockTableNumber;
        if (VisibleDesks is not { } desks) return;
        for (int i = 0; i < desks.Count; i++) desks[i].Active = i < UnlockTableNumber;
    }
}
