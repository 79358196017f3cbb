namespace Game;

public static partial class Sounds
{
    /// <summary>A chapter is complete: its music box is wound up and begins to play.</summary>
    public static readonly Clip MusicBox = Write(Great, tune =>
    {
        tune.Looseness = 0.008f;
        tune.Play(Voice.Block, 0.05f, "1,1,1,1,1,1,1,1,", strength: 0.25f);
        tune.Play(Celesta, 0.16f, "5'3'5'6'5'3'2'-3'5'1''6'5'3'1'", strength: 0.6f, side: 0.2f, at: 0.42f);
        tune.Play(Celesta, 0.32f, "1353263", strength: 0.3f, side: -0.2f, at: 0.42f);
    });
}
