namespace Game;

// Nobles dine on a terrace to the right of the canteen. Two steps lead up to it from within, over the low wall.
public sealed partial class Canteen
{
    /// <summary>Where the terrace is.</summary>
    public static readonly Vector3 TerracePlace = new(11.25f, 0, -3.4f);

    /// <summary>In the skirting of the left wall, and beside the last stove.</summary>
    public static readonly (Vector3 At, float Yaw)[] RatDoors = [(new(-8.92f, 0, 3.5f), 90), (new(8.4f, 0, 6.42f), 180)];

    // The first one's back is where his nun waits.
    private static readonly (Vector3 At, float Yaw)[] NoblePlaces =
        [(new(1.28f, 0, 0), -90), (new(0.46f, 0, 0.8f), 180), (new(-0.46f, 0, 0.8f), 180), (new(-1.28f, 0, 0), 90)];

    public static Node Terrace(int level) => new($"Level {level}")
    {
        Children =
        [
            new Scenery(Furniture.Terraces[level - 1]),
            .. NoblePlaces.Select(place => new Node("Place")
            {
                At = place.At + Furniture.TerraceHeight * Vector3.UnitY, Yaw = place.Yaw, Components = [new Scenery(Furniture.GuestThrones[level - 1])],
            }),
        ],
    };
}
