namespace Game;

// What makes a larger reception more than a smaller one.
public sealed partial class Reception
{
    private const float Back = Depth / 2 - 0.1f, Front = -Depth / 2 - 0.1f, Side = Width / 2 - 0.42f;

    /// <summary>A fine frame in the floor on either side, where the lines form.</summary>
    private static readonly Shape Inlay = new(mesh =>
    {
        const float Frame = 6.2f, Line = 0.09f;
        foreach (int side in (int[])[-1, 1])
        {
            var middle = new Vector3(side * 4.2f, -0.02f, -1.6f);
            foreach (int edge in (int[])[-1, 1])
            {
                mesh.Box(middle + new Vector3(edge * Frame / 2, 0, 0), new(Line, 0.03f, Frame), Palette.Gold, 0.005f);
                mesh.Box(middle + new Vector3(0, 0, edge * Frame / 2), new(Frame, 0.03f, Line), Palette.Gold, 0.005f);
            }
        }
    });

    private static Node Furnish(int level) => new($"Level {level}") { Children = [.. Enumerable.Range(1, level).SelectMany(WhatComesWith)] };

    private static Node[] WhatComesWith(int level) => level switch
    {
        1 =>
        [
            Carpet(),
            .. Pair(BackDoor, 0, Back, Furniture.StaffDoor),
            .. Pair(2.3f, -0.1f, -6.9f, Furniture.Topiary),
            .. Enumerable.Range(-1, 3).Select(i => new Scenery(Furniture.Painting) { At = new(-Width / 2 + 0.05f, 0, 3.4f * i), Yaw = -90 }.Node),
            .. Comforts(),
        ],
        2 => Pair(0.85f, 0, -4.4f, Furniture.RopeRail),
        3 => Pair(5.66f, 0, Back - 0.05f, Furniture.Banner),
        4 => [.. Pair(3.2f, 0.4f, Front, Furniture.FlowerBox), .. Pair(6.4f, 0.4f, Front, Furniture.FlowerBox)],
        _ => Pair(Width / 2 - 0.3f, -0.1f, -6.9f, Furniture.Topiary),
    };

    private static Node[] Pair(float x, float y, float z, Shape shape) => [new Scenery(shape) { At = new(-x, y, z) }, new Scenery(shape) { At = new(x, y, z) }];

    /// <summary>What those who wait like to have round them. It stands beside the lines.</summary>
    private static Node[] Comforts() =>
    [
        new Scenery(Inlay),
        .. Pair(Side, 0, Back - 0.6f, Furniture.PottedPalm),
        .. Pair(Side, 0, -Back + 0.4f, Furniture.PottedPalm),
        .. from side in (int[])[-1, 1]
           from z in (float[])[-3.4f, 0, 3.4f]
           select new Scenery(Furniture.CushionedBench) { At = new(side * Side, 0, z), Yaw = -90 * side }.Node,
        new Scenery(Furniture.WallClock) { At = new(0, 0, Back) },
    ];

    /// <summary>From the door to the desks.</summary>
    private static Node Carpet() => new Scenery(mesh =>
    {
        mesh.Box(new(0, -0.01f, -2.4f), new(1.7f, 0.03f, 8.4f), Palette.Gold, 0.01f);
        mesh.Box(new(0, 0, -2.4f), new(1.5f, 0.03f, 8.2f), Palette.Teal, 0.01f);
    });
}
