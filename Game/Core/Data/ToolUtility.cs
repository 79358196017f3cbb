using System.Globalization;

namespace Game;

/// <summary>Counters that begin again, angles and written colours.</summary>
public static partial class ToolUtility
{
    /// <summary>Brings a value into a circle of numbers that ends before <paramref name="max"/>.</summary>
    public static int Wrap(int value, int min, int max)
    {
        int rest = (value - min) % (max - min);
        return rest < 0 ? rest + max : rest + min;
    }

    public static int LoopNext(int cur, int min, int max) => Wrap(cur + 1, min, max);

    /// <summary>Degrees between two directions; none for a direction without length.</summary>
    public static float GetAngle(Vector3 from, Vector3 to)
    {
        float lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        return lengths < 1e-15f ? 0 : float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)));
    }

    /// <summary>The turn between two ways, negative where it goes against <paramref name="dir"/>.</summary>
    public static float GetAngle(Vector3 from, Vector3 to, Vector3 dir) =>
        GetAngle(from, to) * (Vector3.Dot(dir, Vector3.Cross(from, to)) < 0 ? -1 : 1);

    /// <summary>A colour as tables write it: #42D435, or with its opacity #42D43580. Anything else is invisible.</summary>
    public static Colour Color16ToColor(string color16)
    {
        if (!uint.TryParse(color16.AsSpan().TrimStart('#'), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint rgba)) return default;
        if (color16.Length <= 7) rgba = rgba << 8 | 0xFF;
        return new((byte)(rgba >> 24), (byte)(rgba >> 16), (byte)(rgba >> 8), (byte)rgba);
    }
}
