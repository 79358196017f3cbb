using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The small wooden room in which every sound of the game is heard: between eight walls it goes to and fro, duller each time.</summary>
internal sealed class Room
{
    public const float Seconds = 0.8f; // until nothing is left

    private static readonly int[] Ways = [887, 1151, 1327, 1523, 1733, 1973, 2203, 2467]; // in samples, with no common measure

    private readonly float[][] walls = [.. Ways.Select(way => new float[way])];
    private readonly float[] back = [.. Ways.Select(way => MathF.Pow(0.001f, way / (Seconds * Clip.Rate)))];
    private readonly float[] heard = new float[Ways.Length];
    private readonly int[] places = new int[Ways.Length];

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public (float Left, float Right) Answer(float sound)
    {
        float all = 0;
        for (int i = 0; i < heard.Length; i++) all += heard[i] += (walls[i][places[i]] - heard[i]) * 0.45f;
        all *= 2f / heard.Length;
        for (int i = 0; i < heard.Length; i++)
        {
            walls[i][places[i]] = sound + (heard[i] - all) * back[i];
            if (++places[i] == Ways[i]) places[i] = 0;
        }
        return (heard[0] - heard[2] + heard[4] - heard[6], heard[1] - heard[3] + heard[5] - heard[7]);
    }
}
