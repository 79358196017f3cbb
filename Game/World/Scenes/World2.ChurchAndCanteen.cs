namespace Game;

public sealed partial class World2
{
    private static Node[] ChurchAndCanteen =>
    [
        new Churches { At = ChurchSite },
        new Canteen { At = CanteenSite },
    ];
}
