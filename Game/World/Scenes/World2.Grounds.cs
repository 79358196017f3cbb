namespace Game;

// The ground between the buildings, and how people come and go over it.
public sealed partial class World2
{
    private static Node Ways => new NunsPathManager
    {
        CivilianOutPath = new LinePath(new(40, 0, SecondStreet), new(Edges.Y + 4, 0, SecondStreet)),
        CivilianReceptionMaxOut = new LinePath(new(-40, 0, FirstStreet - 1), new(Edges.X - 4, 0, FirstStreet - 1)),
        CivilianReceptionOut = [.. Enumerable.Range(0, 8).Select(_ => new LinePath(new(-40, 0, FirstStreet - 1), new(Edges.X - 4, 0, FirstStreet - 1)))],
    };

    private static Node[] Grounds =>
    [
        Garden.Meadow(Edges, 0xA6D07A, 0x9AC66E, 0xE8DCC0),
        Street(Edges.X, Edges.Y, FirstStreet - Lane, FirstStreet + Lane),
        Street(WestCrossing - Lane, Edges.Y, SecondStreet - Lane, SecondStreet + Lane),
        Street(WestCrossing - Lane, EastCrossing + Lane, ThirdStreet - 1, ThirdStreet + 1),
        Street(WestCrossing - Lane, WestCrossing + Lane, SecondStreet + Lane, FirstStreet - Lane),
        Street(EastCrossing - Lane, EastCrossing + Lane, SecondStreet + Lane, FirstStreet - Lane),
        new Clouds(Edges, 0xFFFFFF),
    ];

    private static Node Street(float left, float right, float near, float far) => Garden.Street(new(left, right, near, far), 0xF1E8D6, 0xF0D48A);
}
