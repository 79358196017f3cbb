using Engine;

namespace Tests;

internal static class Patience
{
    extension(Stage stage)
    {
        /// <summary>Plays until something has come to be, and returns after how many seconds of the world.</summary>
        public double Await(Func<bool> condition, double longest = 200, float frame = 1 / 30f)
        {
            double begun = stage.Clock.World.Now;
            for (; !condition(); stage.Frame(frame)) Assert.True(stage.Clock.World.Now - begun < longest, "It never comes to that.");
            return stage.Clock.World.Now - begun;
        }
    }
}
