namespace Game;

/// <summary>Small stars that fly out of something in a ring.</summary>
internal static class Burst
{
    private const float Seconds = 0.55f, Start = 26;

    extension(Widget widget)
    {
        public void Sparkle(float reach, int count = 8)
        {
            for (int i = 0; i < count; i++)
            {
                var (x, y) = MathF.SinCos(i * MathF.Tau / count);
                var spark = widget.Node.Add(new Image(Icons.Sparkle) { Place = Centre(0, 0, 48, 48), Floats = true, IsGhost = true });
                spark.Tween(Seconds, share =>
                {
                    spark.Offset = new Vector2(x, y) * (Start + (reach - Start) * Ease.Out(share));
                    spark.Node.Scale = 1.1f - 0.7f * share;
                    spark.Opacity = MathF.Min(1, 3 - 3 * share);
                }).Then(spark.Destroy);
            }
        }
    }
}
