namespace Game;

/// <summary>Lets words light up where what they say has changed.</summary>
internal static class Glow
{
    public static readonly Colour Green = new(85, 227, 52);

    private const float Seconds = 2;

    extension(Text words)
    {
        /// <summary>Swells to <paramref name="scale"/> and back in green, and takes the colour that holds then.</summary>
        public void LightUp(float scale, Func<Colour>? after = null)
        {
            words.Tint = Green;
            words.Node.Scale = 1;
            words.ScaleTo(scale, Seconds, Ease.Bump).Then(() => words.Tint = after?.Invoke() ?? Colour.White);
        }
    }
}
