namespace Game;

public static partial class Sounds
{
    /// <summary>A trophy drops into its niche, the wall trembles, and the bells know for whom.</summary>
    public static readonly Clip TrophyLands = Write(Great, tune =>
    {
        tune.Play(Voice.Block, 0.05f, "1,,1,", strength: 0.35f);
        tune.Play(Voice.Bass, 0.12f, "1,,-----", strength: 0.5f);
        tune.Play(Bell, 0.11f, "3-5-1'--5'-------", strength: 0.7f, side: 0.2f, at: 0.3f);
        tune.Play(Harp, 0.11f, "1,5,1351'3'5'--------", strength: 0.5f, side: -0.3f, at: 0.3f);
    });
}
