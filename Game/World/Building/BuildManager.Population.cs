namespace Game;

// Who is where when a house opens: as if it had gone on all the time. One building a frame, so that none is long.
// An event has none of these buildings, and so nobody comes to them.
public sealed partial class BuildManager
{
    private const int Arriving = 0;

    protected override void OnStart() => Listen(initCompletedAction, () => Run(Populate()));

    private async Routine Populate()
    {
        if (NoviceGuidance.Instance.Family < GuidedFamily.Fed)
        {
            GetBuild(BuildUnitId.Reception)?.InitCreateFamily(0);
            return;
        }
        int visitors = await PlaceFamilies();
        await PlaceGuests();
        await PlacePatients();
        (GetBuild(BuildUnitId.Reception) as ITiredNuns)?.InitNunGoToSleep(Effect(BuildUnitId.DormitoryBedNumber));
        await NextFrame();
        if (IsUnlock(BuildUnitId.LiveHouse)) GetBuild(BuildUnitId.LiveHouse)!.InitCreateFamily(visitors);
    }

    /// <summary>Shares the families out by weight. The reception gets the rest, as many as it has room for.</summary>
    private async Routine<int> PlaceFamilies()
    {
        var data = G.dc.gd.baseData;
        int nuns = Effect(BuildUnitId.ReceptionNumsNumber);
        int visitors = Math.Max(0, Stage.Random.Next(nuns - data.MinNunNumber, nuns + data.MaxNunNumber + 1));
        (int Id, int Weight)[] weights =
        [
            (BuildUnitId.Churches, data.OfflineChurchesWeight),
            (BuildUnitId.Canteen, data.OfflineCanteenWeight),
            (BuildUnitId.Park, IsUnlock(BuildUnitId.Park) ? data.OfflineParkWeight : 0),
            (BuildUnitId.Arsenal, IsUnlock(BuildUnitId.Arsenal) ? data.OfflineArsenalWeight : 0),
        ];
        float total = data.OfflineReceptionWeight + weights.Sum(building => building.Weight);
        var shares = weights.ToDictionary(building => building.Id, building => (int)MathF.Round(building.Weight / total * visitors));
        shares[BuildUnitId.Reception] = Math.Clamp(visitors - shares.Values.Sum(), 0, 3 * UpgradeManager.Instance.GetBuildLevel(BuildUnitId.Reception));

        foreach (int id in (int[])[BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.Reception, BuildUnitId.Park, BuildUnitId.Arsenal])
            await Place(id, building => building.InitCreateFamily(shares[id]));
        return visitors;
    }

    /// <summary>Deals the groups of guests out in turn: one is arriving, one in the church, one eats ...</summary>
    private async Routine PlaceGuests()
    {
        if (!IsUnlock(BuildUnitId.VIPDormitory)) return;
        int groups = Math.Max(0, Math.Min(Effect(BuildUnitId.VIPNunNumber), Effect(BuildUnitId.VIPCarriageNumber)));
        int[] turns =
        [
            Arriving, BuildUnitId.Churches, BuildUnitId.Canteen, .. IfOpen(BuildUnitId.LiveHouse), .. IfOpen(BuildUnitId.Library),
            BuildUnitId.VIPDormitory, .. IfOpen(BuildUnitId.Park),
        ];
        int[] IfOpen(int id) => IsUnlock(id) ? [id] : [];
        int Groups(int id) => Array.IndexOf(turns, id) is var turn and >= 0 ? (groups - turn + turns.Length - 1) / turns.Length : 0;

        foreach (int id in (int[])[BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.LiveHouse, BuildUnitId.Library, BuildUnitId.VIPDormitory,
            BuildUnitId.Park])
            await Place(id, building => building.InitCreateVIPFamily(Groups(id)));
        if (GetBuild(BuildUnitId.VIPDormitory) is not IArrivingGuests arrivals) return;
        for (int i = Groups(Arriving); i > 0; i--) arrivals.CreatVIPCarriage();
        await NextFrame();
    }

    private async Routine PlacePatients()
    {
        if (GetBuild(BuildUnitId.MedicalRoom) is not ({ unlock: true } and IPatients room)) return;
        for (int i = Stage.Random.Next(Effect(BuildUnitId.MedicalRoomBedNumber) + 1); i > 0; i--) room.InitOfflinePutDownPatient();
        await NextFrame();
        for (int i = Stage.Random.Next(2, 4); i > 0; i--) room.InitOfflinePatient();
        await NextFrame();
    }

    private async Routine Place(int id, Action<BuildSceneBase> fill)
    {
        if (GetBuild(id) is not { } building) return;
        fill(building);
        await NextFrame();
    }

    // An effect that is no finite number counts as none.
    private static int Effect(int unitId)
    {
        float effect = UpgradeManager.Instance.GetUnitEffect(unitId);
        return float.IsFinite(effect) ? (int)effect : 0;
    }
}
