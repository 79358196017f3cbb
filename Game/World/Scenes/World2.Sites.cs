namespace Game;

// Where everything stands. Doors look to -Z: those of the first row onto the first street, those of the second row onto the second one.
public sealed partial class World2
{
    private const float FirstStreet = -1, SecondStreet = -26, ThirdStreet = 20, WestCrossing = -17, EastCrossing = 13, Lane = 2;

    private static readonly Vector3
        ReceptionSite = new(-30, 0, 10),
        ChurchSite = new(-8, 0, 10),
        CanteenSite = new(15, 0, 10),
        GiftSite = new(27, 0, -14),
        DormitorySite = new(-27, 0, -15),
        FarmSite = new(-2, 0, -16);

    /// <summary>The edges of the ground: least and greatest X, least and greatest Z.</summary>
    private static readonly Vector4 Edges = new(-54, 50, -36, 38);
}
