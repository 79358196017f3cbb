namespace Game;

/// <summary>Small questions of place and chance that many features ask.</summary>
public static class Tovik
{
    /// <summary>What the environment calls it.</summary>
    public const string DeveloperSwitch = "VESPER_DEVELOPER";

    /// <summary>The game was started with the developers' switch, which allows keys that players must not have.</summary>
    public static bool IsMyDevice() => Environment.GetEnvironmentVariable(DeveloperSwitch) == "1";

    /// <summary>Whether a point of the world is to be seen; its very edge is not.</summary>
    public static bool IsInViewport(Vector3 point)
    {
        var view = Stage.Current.Camera.ToScreen(point) / Stage.Current.Camera.Screen;
        return view is { X: > 0 and < 1, Y: > 0 and < 1 };
    }

    /// <summary>A point of the curve that begins at the first point, ends at the last and is drawn towards those between.</summary>
    public static Vector3 Bezier(ReadOnlySpan<Vector3> points, float time)
    {
        if (points.Length < 2) return Vector3.Zero;
        Span<Vector3> rest = stackalloc Vector3[points.Length];
        points.CopyTo(rest);
        for (int count = points.Length - 1; count > 0; count--)
            for (int i = 0; i < count; i++) rest[i] = Vector3.Lerp(rest[i], rest[i + 1], Math.Clamp(time, 0, 1));
        return rest[0];
    }

    /// <summary>Puts a hand of cards into another order. Two cards may well stay as they were.</summary>
    public static void ShuffleCards<T>(IList<T> cards)
    {
        for (int i = 0; i < cards.Count; i++)
        {
            int other = Stage.Current.Random.Next(cards.Count);
            (cards[i], cards[other]) = (cards[other], cards[i]);
        }
    }
}
