namespace Game;

public static partial class Sounds
{
    public static readonly Clip
        // Somebody in there cannot wait.
        ChestShakes = Write(Soft, tune =>
        {
            tune.Looseness = 0.02f;
            tune.Play(Voice.Block, 0.07f, "1,3,1,.5,3,1,.1,5,3,1", strength: 0.6f);
            tune.Play(Iron, 0.14f, "5..3.5", strength: 0.2f);
            tune.Play(Squeak, 0.09f, "....3''5''", strength: 0.3f);
        }),

        // Every card that follows at once sounds a step higher.
        CardTurned = Write(Soft, tune =>
        {
            tune.Play(Paper, 0.1f, "1", strength: 0.5f);
            tune.Play(Celesta, 0.06f, ".1'", strength: 0.7f);
        }).Then(Each(Soft, Celesta, "2' 3' 5' 6' 1'' 2'' 3'' 5''"));
}
