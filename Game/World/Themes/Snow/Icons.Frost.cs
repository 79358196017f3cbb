using System.Globalization;
using System.Text;

namespace Game;

// Ferns of ice that grow out of the upper left corner.
public static partial class Icons
{
    public static readonly Icon Frost = new("""
        <defs><radialGradient id='rime' gradientUnits='userSpaceOnUse' cx='0' cy='0' r='60'><stop offset='0' stop-color='#fff' stop-opacity='.9'/>
        <stop offset='.4' stop-color='#eaf4ff' stop-opacity='.5'/><stop offset='1' stop-color='#dcecff' stop-opacity='0'/></radialGradient></defs>
        <path d='M0 0h64v64h-64z' fill='url(#rime)'/>
        """ + $"<path d='{Ferns()}' stroke='#fff' stroke-opacity='.8' stroke-width='.45' stroke-linecap='round' fill='none'/>");

    private static string Ferns()
    {
        const int Stems = 8;
        const float Branching = 55, Longest = 52, Shortest = 1.5f;
        var (path, random) = (new StringBuilder(), new Random(6));
        for (int i = 0; i < Stems; i++)
            Grow(Vector2.Zero, (i + 0.2f + 0.6f * random.NextSingle()) * 90 / Stems, Longest * (0.6f + 0.4f * random.NextSingle()), leaves: 2);
        return path.ToString();

        void Grow(Vector2 from, float degrees, float length, int leaves)
        {
            var (up, right) = MathF.SinCos(float.DegreesToRadians(degrees));
            var way = new Vector2(right, up);
            var tip = from + length * way;
            path.Append(CultureInfo.InvariantCulture, $"M{from.X:0.0} {from.Y:0.0}L{tip.X:0.0} {tip.Y:0.0}");
            if (leaves == 0) return;
            for (float at = length / 4, leaf; at < length && (leaf = (length - at) * 0.38f) > Shortest; at += leaf * 0.55f)
                foreach (int side in (int[])[-1, 1]) Grow(from + at * way, degrees + side * Branching, leaf, leaves - 1);
        }
    }
}
