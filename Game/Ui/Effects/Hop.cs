namespace Game;

/// <summary>What waits for the player hops, and all of it in one beat.</summary>
internal static class Hop
{
    private const float Seconds = 1.4f, Growth = 0.12f;

    extension(Widget widget)
    {
        /// <summary>To be called in every frame.</summary>
        public void HopWhile(bool isWaiting)
        {
            float beat = (float)(Stage.Current.Clock.Real.Now / Seconds % 1);
            widget.Node.Scale = isWaiting ? 1 + Growth * MathF.Max(0, MathF.Sin(beat * MathF.Tau)) : 1;
        }
    }
}
