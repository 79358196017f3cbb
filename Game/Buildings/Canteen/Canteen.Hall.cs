namespace Game;

// The room of each building level with its stoves. Every level keeps what the one before had.
public sealed partial class Canteen
{
    private static readonly Colour[] Floors = [0xDDB98A, 0xDCB07E, 0xD9A672, 0xD59C66, 0xD0925A], Walls = [0xE6D0B2, 0xEBD8BD, 0xF0E1C9, 0xF5E9D6, 0xFBF3E6];

    private static readonly float[] PlateShelves = [-2.6f, -0.6f, 2.2f, 4.4f];

    private static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Floors[level - 1], Walls[level - 1], Palette.Brown, InDoor, OutDoor),
            Kitchen(Furniture.Stoves[level - 1]),
            new Scenery(Furniture.MenuBoard) { At = new(0.05f - Width / 2, 0, -4.9f), Yaw = 90 },
            .. PlateShelves.Select(z => new Scenery(Furniture.PlateShelf) { At = new(0.04f - Width / 2, 1.15f, z), Yaw = 90 }.Node),
            .. Row(level >= 2, Furniture.PanRail, Depth / 2 - 0.12f, [-5.2f, -2.6f, 0, 2.6f, 5.2f]),
            .. Row(level >= 3, Furniture.FlowerBox, -Depth / 2 - 0.1f, [-2.7f, 0, 5.2f, 7.6f], height: 0.4f),
            .. Row(level >= 4, Furniture.Garland, Depth / 2 - 0.18f, [-6, -2, 2, 6], height: 2),
            .. Row(level >= 5, Furniture.Topiary, -Depth / 2 - 0.9f, [InDoor + 1.3f, OutDoor + 1.3f]),
        ],
    };

    private static Node[] Row(bool isThere, Shape shape, float z, float[] places, float height = 0) =>
        isThere ? [.. places.Select(x => new Scenery(shape) { At = new(x, height, z) }.Node)] : [];

    /// <summary>A baker kneads his dough before an oven.</summary>
    private static Node Bakery(Shape oven)
    {
        var baker = new Figure(Motions.Find("Work")) { Limbs = Bodies.Find(CharacterType.CanteenCooker, turn: 1, family: 0).Dress(Outfit.Everyday) };
        return new Seat(new Scenery(oven), new Node("Baker") { Yaw = 180, Components = [baker] }) { animators = [baker] };
    }
}
