using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Judges loudness nearly as broadcasters do (ITU-R BS.1770): high tones seem louder than low ones of the same strength.</summary>
internal static class Ear
{
    private const int Parts = 4, Part = Clip.Rate / 10; // loudness is judged over 0.4 seconds
    private const float Bass = 0.0054f, Treble = 0.19f, Lift = 0.585f; // below 38 Hz hardly anything counts, above 1500 Hz four decibels more
    private const float Full = 0.89f; // makes the result comparable with theirs

    /// <summary>How strong the loudest moment seems.</summary>
    public static float Hear(params float[][] ears)
    {
        var powers = Weigh(ears);
        return ToStrength(powers.Select((_, i) => powers.Skip(i).Take(Parts).Sum() / Parts).Max());
    }

    /// <summary>How strong it seems on the whole.</summary>
    public static float HearAll(params float[][] ears) => ToStrength(Weigh(ears).Average());

    private static float ToStrength(double power) => (float)Math.Sqrt(power / Part) * Full;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static double[] Weigh(float[][] ears)
    {
        var powers = new double[(ears[0].Length + Part - 1) / Part];
        foreach (var ear in ears)
        {
            float low = 0, soft = 0;
            for (int i = 0; i < ear.Length; i++)
            {
                low += (ear[i] - low) * Bass;
                soft += (ear[i] - low - soft) * Treble;
                float heard = ear[i] - low + Lift * (ear[i] - low - soft);
                powers[i / Part] += heard * heard;
            }
        }
        return powers;
    }
}
