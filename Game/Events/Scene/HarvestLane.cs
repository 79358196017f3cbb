namespace Game;

/// <summary>The shortest way to a coin at the harvest fair: the first cottage, the orchard, and the street on which carts fetch the apples.</summary>
public sealed class HarvestLane : Component
{
    private readonly HarvestFair fair = new(level: 1, houses: 1, cottages: 0, dormitories: 1);

    public HarvestLane()
    {
        var (orchard, garden) = HarvestFair.Houses[0];
        var barn = HarvestFair.Barns[0].At + Storehouse.LoadingPlace;
        Children =
        [
            fair,
            new EventBuild(BuildUnitId.E_PlantingVineyard, [.. orchard.Places.Select(place => new EventUnitSeat
            {
                At = place.At,
                Yaw = place.Yaw,
                WorkAnim = place.Motion,
                Holds = place.Holds,
            })]) { At = garden },
            new EventDormitory(BuildUnitId.E_Dormitory1, cottage: 0) { At = HarvestFair.Cottages[0] },
            new UnlockFxMgr { DataList = [new UnlockingFx(BuildUnitId.E_PlantingVineyard) { At = garden }] },
            new EventDormitoryMgr { StarPos = HarvestFair.Arrival },
            new EventWarehouseMgr
            {
                InPath = new(HarvestFair.WayIn),
                WaitPos = HarvestFair.Waiting,
                OutPaths = [new([barn, .. HarvestFair.WayOut.Select(point => point with { X = barn.X })])],
            },
        ];
    }

    protected override void OnStart() => Run(OpenBarn());

    private async Routine OpenBarn()
    {
        await Until(() => EventWarehouseMgr.Instance.warehouses is [{ IsUnlock: true }, ..]);
        fair.Storehouses[0].IsOpen = true;
    }
}
