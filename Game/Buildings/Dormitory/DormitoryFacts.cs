namespace Game;

/// <summary>What the rest of the game has to know of the dormitory.</summary>
public sealed class DormitoryFacts() : BuildingFacts(BuildUnitId.Dormitory, nameof(Icons.Dormitory))
{
    public override int[] Gates => [BuildUnitId.DormitoryBedNumber, BuildUnitId.DormitoryRestoreTime];
    public override Vector3? Damage => new(-6.4f, 0, -3.5f);
}
