namespace Game;

/// <summary>A hen that pecks, looks up and turns to another spot.</summary>
public sealed class Hen(float mood) : Component
{
    private const float PeckSeconds = 0.7f, SpotSeconds = 5, Stoop = 0.7f;

    private static readonly Shape Body = new(mesh =>
    {
        mesh.Ball(new(0, 0.2f, 0), 0.17f, Colour.White, 0.9f, 10);
        mesh.Ball(new(0, 0.37f, 0.13f), 0.095f, Colour.White, 1.1f, 8);
        mesh.Ball(new(0, 0.48f, 0.12f), 0.04f, Palette.Red, 1.2f, 6);
        mesh.Box(new(0, 0.34f, 0.24f), new(0.04f, 0.04f, 0.07f), Palette.Gold, 0.01f);
        mesh.Box(new(0, 0.22f, -0.18f), new(0.05f, 0.2f, 0.14f), Colour.White, 0.03f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 0.06f, 0, 0), new(0.025f, 0.1f, 0.025f), Palette.Gold, 0.005f);
            mesh.Ball(new(side * 0.075f, 0.4f, 0.17f), 0.018f, Palette.Ink, 1, 5);
        }
    });

    private readonly Node body = new() { Components = [new Model(Body)] };

    protected override void OnStart() => Node.Add(body);

    protected override void OnUpdate()
    {
        float spots = (float)(Stage.Clock.World.Now / SpotSeconds) + mood, share = spots % 1;
        bool isPecking = share > 0.45f;
        float depth = isPecking ? MathF.Max(0, MathF.Sin((share - 0.45f) * SpotSeconds / PeckSeconds * MathF.Tau)) : 0;
        float heading = 2.4f * (MathF.Floor(spots) + Ease.InOut(MathF.Min(share * 4, 1)));
        body.Turn = Quaternion.CreateFromYawPitchRoll(heading, Stoop * depth, 0);
    }
}
