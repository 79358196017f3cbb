namespace Game;

public sealed partial class World2
{
    private static Node[] DormitoryAndFarm =>
    [
        new Dormitory { At = DormitorySite },
    ];
}
