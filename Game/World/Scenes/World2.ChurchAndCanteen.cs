namespace Game;

public sealed partial class World2
{
    private static Node[] ChurchAndCanteen =>
    [
    ];
}
