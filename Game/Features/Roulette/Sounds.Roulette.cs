namespace Game;

public static partial class Sounds
{
    /// <summary>The pointer runs over the lights of the rim, more and more slowly.</summary>
    public static readonly Clip WheelTurns = Write(Soft, tune =>
    {
        float at = 0;
        for (int i = 0; i < 33; i++)
        {
            tune.Play(Voice.Block, 0.05f, i % 3 == 0 ? "3'" : "1'", strength: 0.5f - 0.009f * i, at: at);
            at += 0.04f + 0.0045f * i;
        }
    });
}
