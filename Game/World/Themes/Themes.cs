namespace Game;

/// <summary>How each world looks.</summary>
public static partial class Themes
{
    private const float SightYaw = -90, SightSize = 0.87f;

    // Properties, since the themes are made before any field of another file.
    private static Vector3 HighSun => new(-0.3f, -0.8f, 0.75f);
    private static Vector3 LowSun => new(-0.9f, -0.5f, 0.42f);
    private static Vector3 Moon => new(-0.35f, -0.85f, 0.3f);

    /// <summary>In the west between two streets, where nothing is ever built.</summary>
    private static Vector3 SightPlace => new(-47.3f, -0.12f, 9);

    /// <summary>One of many alike, so it is turned and sized a little differently.</summary>
    private static Node Plant(Shape shape, Vector3 at, int i, float size) => new Scenery(shape) { At = at, Yaw = 50 * i, Node = { Scale = size } };

    public static Theme Of(int world) => world switch
    {
        Worlds.Snow => Snow,
        Worlds.Ember => Ember,
        _ when WorldKind.Of(world).IsEvent => Harvest,
        _ => Bright,
    };
}
