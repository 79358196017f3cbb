namespace Game;

// The beds one sees follow the building, whatever step their own unit is at.
public sealed partial class Dormitory
{
    public override void BuildUpGrade(int buildLevel)
    {
        base.BuildUpGrade(buildLevel);
        UnitEvolve(BuildUnitId.DormitoryRestoreTime, buildLevel);
    }

    public override void UnitEvolve(int id, int value) => base.UnitEvolve(id, id == BuildUnitId.DormitoryRestoreTime ? level : value);
}
