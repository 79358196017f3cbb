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

    /// <summary>Shares the families out. The reception gets the rest, as many as it has room for.</summary>
    private async Routine<int> PlaceFamilies()
    {
        var data = G.dc.gd.baseData;
        int nuns = Effect(BuildUnitId.ReceptionNumsNumber);
        int visitors = Math.Max(0, Stage.Random.Next(nuns - data.MinNunNumber, nuns + data.MaxNunNumber + 1));
        var open = BuildingFacts.Here.Where(building => building.Crowd > 0 && IsUnlock(building.Id)).ToList();
        int total = open.Sum(building => building.Crowd), left = visitors;
        foreach (var building in open.Where(building => building.Id != BuildUnitId.Reception))
        {
            int share = (int)MathF.Round((float)building.Crowd / total * visitors);
            left -= share;
            await Place(building.Id, house => house.InitCreateFamily(share));
        }
        left = Math.Clamp(left, 0, 3 * UpgradeManager.Instance.GetBuildLevel(BuildUnitId.Reception));
        await Place(BuildUnitId.Reception, house => house.InitCreateFamily(left));
        return visitors;
    }

    /// <summary>Deals the groups of guests out in turn: one is arriving, one in the church, one eats ...</summary>
    private async Routine PlaceGuests()
    {
        if (!IsUnlock(BuildUnitId.VIPDormitory)) return;
        int groups = Math.Max(0, Math.Min(Effect(BuildUnitId.VIPNunNumber), Effect(BuildUnitId.VIPCarriageNumber)));
        var visited = BuildingFacts.Here.Where(building => building.Tours.Any(tour => tour.Visitor == CharacterType.VIP) && IsUnlock(building.Id));
        int[] turns = [Arriving, .. visited.Select(building => building.Id)];
        int Groups(int id) => (groups - Array.IndexOf(turns, id) + turns.Length - 1) / turns.Length;

        foreach (int id in turns[1..]) await Place(id, building => building.InitCreateVIPFamily(Groups(id)));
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
