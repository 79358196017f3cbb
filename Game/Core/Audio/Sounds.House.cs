namespace Game;

// What is heard of the house itself: things and animals, each drawn with a few strokes.
public static partial class Sounds
{
    private static readonly Voice
        Pop = new(new Partial(1, 1, 0.02f), new Partial(2, 0.2f, 0.01f)) { Bend = (-1.2f, 0.014f), Noises = [new(800, 0.15f, 0.006f)] },
        Drop = new(new Partial(1, 1, 0.045f)) { Bend = (-0.8f, 0.03f) },
        Water = new() { Attack = 0.012f, Noises = [new(650, 0.5f, 0.07f, 1.3f), new(2300, 0.3f, 0.11f, 1.2f)] },
        Fizz = new() { Attack = 0.03f, Noises = [new(5200, 0.1f, 0.13f, 0.8f)] },
        Steam = new() { Attack = 0.02f, Noises = [new(900, 0.5f, 0.05f, 1.2f), new(2600, 0.15f, 0.07f)] },
        Squeak = new(new Partial(1, 1, 0.04f), new Partial(2, 0.25f, 0.03f)) { Attack = 0.012f, Bend = (-0.4f, 0.025f) },
        Iron = new(new Partial(1, 0.5f, 0.1f), new Partial(2.76f, 0.3f, 0.07f), new Partial(5.4f, 0.12f, 0.04f)) { Noises = [new(600, 0.3f, 0.01f)] },
        Paper = new() { Attack = 0.05f, Noises = [new(1700, 0.25f, 0.035f, 1.4f), new(4200, 0.35f, 0.045f)] };

    public static readonly Clip
        Car = SetOut("1..1.1.11", "3'5'-").InTurnWith(SetOut("1..1..1.1"), SetOut("1.1..1.11", "2'3'-"), SetOut("1...1.111")), // not each calls
        CarHorn = Write(Soft, tune =>
        {
            tune.Play(Voice.Clarinet, 0.11f, "3-5--", strength: 0.8f);
            tune.Play(Voice.Clarinet, 0.11f, "1-3--", strength: 0.6f);
        }),
        CarriageBell = Write(Soft, tune =>
        {
            tune.Play(Bell, 0.16f, "5'3'.5'", strength: 0.7f);
            tune.Play(Voice.Sleigh, 0.16f, "11.1", strength: 0.2f);
        }),
        Steps = Write(Faint, tune =>
        {
            tune.Looseness = 0.035f;
            tune.Play(Voice.Heel, 0.13f, "1,2,1,3,1,2,", strength: 0.6f, side: -0.3f);
            tune.Play(Voice.Heel, 0.17f, "3,1,3,2,", strength: 0.5f, side: 0.3f, at: 0.06f);
        }),
        Hammer = Write(Soft, tune =>
        {
            tune.Play(Voice.Block, 0.2f, "1,1,", strength: 0.8f);
            tune.Play(Iron, 0.2f, "1'1'", strength: 0.6f);
        }),
        Page = Write(Faint, tune =>
        {
            tune.Play(Paper, 0.1f, "1");
            tune.Play(Voice.Brush, 0.1f, ".1", strength: 0.5f, at: 0.03f);
        }),
        Splash = Write(Soft, tune =>
        {
            tune.Play(Water, 0.1f, "1");
            tune.Play(Drop, 0.07f, "..3'.5'1''..6'", strength: 0.45f);
        }),
        Rat = Write(Faint, tune =>
        {
            tune.Play(Squeak, 0.09f, "3''5''.3''");
            tune.Play(Voice.Block, 0.045f, "........3'1'2'1'3'", strength: 0.25f);
        }),
        Cork = Uncork("...5").InTurnWith(Uncork("...3"), Uncork("....6"), Uncork("...2"));

    private static Clip SetOut(string steam, string call = "") => Write(Faint, tune =>
    {
        tune.Play(Steam, 0.15f, steam, strength: 0.8f); // it takes a breath, and then it goes
        tune.Play(Voice.Clarinet, 0.11f, call, strength: 0.25f, side: 0.3f);
    });

    private static Clip Uncork(string pop) => Write(Faint, tune =>
    {
        tune.Play(Squeak, 0.05f, "1'2'", strength: 0.2f);
        tune.Play(Pop, 0.05f, pop);
        tune.Play(Fizz, 0.05f, "....1", strength: 0.35f);
    });
}
