namespace Game;

// What the player buys here: more desks, and quicker work at them.
public sealed partial class Reception
{
    private const float ShortestCreateTime = 5;

    /// <summary>The lines of families at all desks in service, and those that wait for them to be bought.</summary>
    public List<CQueue> CivilianQueues { get; } = [];

    public List<CQueue> NunQueues { get; } = [];

    public override void UpdateBuildingTime()
    {
        var upgrades = UpgradeManager.Instance;
        CreateTime = MathF.Max(ShortestCreateTime, upgrades.GetUnitTime(BuildUnitId.ReceptionFrequency, false, false));
        WorkTime = upgrades.GetUnitTime(BuildUnitId.ReceptionTime, false, false);
        WaitTimeGo = upgrades.GetUnitTime(DirectorEffectType.ReceptionWaitTime, unitId, G.dc.gsd.sceneBase.ReceptionWaitTimeToGo);
        BellRestSeconds = upgrades.GetUnitTime(DirectorEffectType.ReceptionAutoNewCivilian, unitId, G.dc.gsd.civilianCD.cd);
    }

    /// <summary>Changes how many people fit into each line of a part.</summary>
    public void UpdateZoneMaxNumber(int id, int maxnumber) => receptionZones.Find(zone => zone.id == id)?.MaxNumber = maxnumber;

    private void OpenDesk(Node place)
    {
        if (receptionZones is [.., { HasMoreDesks: true } zone]) zone.OpenDesk();
        else OpenZone(zones[receptionZones.Count]);
    }

    private void OpenZone(ReceptionZone zone)
    {
        zone.Desks[0].CivilianQueues.NeedEmoji = IsGuideOver;
        receptionZones.Add(zone);
        UpdateZoneMaxNumber(zone.id, G.dc.gsd.sceneBase.ReceptionMaxNumber);
        CivilianQueues.AddRange(zone.Desks.Select(desk => desk.CivilianQueues));
        NunQueues.AddRange(zone.Desks.Select(desk => desk.NunQueues));
    }
}
