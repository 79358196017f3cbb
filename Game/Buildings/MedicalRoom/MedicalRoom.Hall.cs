namespace Game;

/// <summary>
/// Three beds on either side of an aisle, their feet towards us. Carts come up the aisle and reach every bed from behind, where the doctors are too.
/// </summary>
public sealed partial class MedicalRoom
{
    private const float Width = 11, Depth = 9, BedLine = -2.75f, MatLine = -5.85f, DoorHalf = 0.85f, CartRoad = 1.25f, TowardsUs = 135;

    /// <summary>In the order in which they are bought, from the aisle outwards.</summary>
    private static readonly Vector3[] BedPlaces = [.. ((float[])[-1.78f, 1.78f, -3.2f, 3.2f, -4.62f, 4.62f]).Select(x => new Vector3(x, 0, BedLine))];

    /// <summary>The middles of the mats outside.</summary>
    private static readonly Vector3[] WaitingPlaces = [.. ((float[])[-2.4f, 2.4f, -3.7f, 3.7f, -5, 5]).Select(x => new Vector3(x, 0, MatLine))];

    private static readonly Vector3[] CartPlaces = [.. Enumerable.Range(0, 4).Select(i => new Vector3(7.2f + 1.35f * i, 0, -2.4f))];

    private static readonly Vector3 JarPlace = new(-4.7f, 0, 3.7f), Ramp = new(Width / 2 + 0.1f, 0, CartRoad);

    /// <summary>From the middle of a bed to its doctor, and from him to his nurse.</summary>
    public static readonly Vector3 BedToDoctor = new(0, 0, 1.62f), DoctorToNurse = new(0, 0, 0.9f);

    private static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Furniture.MedicalFloors[level - 1], Furniture.MedicalWalls[level - 1], Palette.Rose, -DoorHalf, DoorHalf),
            new Seat([.. BedPlaces.Select((at, i) => Bed(level, at, hasBalloons: level >= 4 && i % 2 == level % 2))])
            {
                Furnishes = BuildUnitId.MedicalRoomBedNumber,
            },
            new Scenery(Furniture.CartLane),
            new Scenery(Furniture.CartRamp) { At = Ramp },
            new Scenery(Furniture.MedicineShelves[level - 1]) { At = new(-2.6f, 0, 4.1f) },
            new Scenery(Furniture.Washstand) { At = new(3.4f, 0, 4.08f) },
            new Scenery(Furniture.EyeChart) { At = new(0.05f - Width / 2, 0, 0.4f), Yaw = 90 },
            .. level >= 3 ? [new Scenery(Furniture.Bones) { At = new(4.85f, 0, 3.85f), Yaw = 160 }] : Array.Empty<Node>(),
            .. level >= 4 ? [new Scenery(Furniture.MedicineShelves[level - 1]) { At = new(1.3f, 0, 4.1f) }] : Array.Empty<Node>(),
            .. WaitingPlaces.Select(at => new Scenery(Furniture.WaitingMat) { At = at, Yaw = 180 }.Node),
            new Seat(CartPlaces.Select(at => new Scenery(Furniture.CartStand) { At = at })) { Furnishes = BuildUnitId.MedicalRoomHandcart },
            .. Buildings.Crest(Furniture.HeartCrest, level, Width, Depth),
        ],
    };

    /// <summary>Over every other one hang balloons from home.</summary>
    private static Node Bed(int level, Vector3 at, bool hasBalloons) => new()
    {
        At = at, Yaw = 180,
        Children =
        [
            new Scenery(Furniture.SickBeds[level - 1]),
            .. hasBalloons ? [new Scenery(Furniture.Balloons) { At = new(0.44f, 0, 1.02f), Yaw = TowardsUs - 180 }] : Array.Empty<Node>(),
        ],
    };

    /// <summary>Where the patient lies, seen from the bed.</summary>
    internal static Node PatientSeat() => new("PatientSeat")
    {
        At = Furniture.SickBedSlope.Translation, Turn = Quaternion.CreateFromRotationMatrix(Furniture.SickBedSlope),
    };
}
