namespace Game;

/// <summary>Letters that rise from somebody who sleeps, each larger than the one before.</summary>
public sealed class SleepSign : Component
{
    private const int Letters = 2;
    private const float RiseSeconds = 2.7f, Height = 1.1f, TowardsUs = 135;

    private static readonly Shape Letter = new(mesh =>
    {
        foreach (float y in (float[])[0, 0.3f]) mesh.Box(new(0, y, 0), new(0.34f, 0.08f, 0.06f), Palette.Dream, 0.02f);
        mesh.Put(new(0, 0.19f, 0), () => mesh.Box(new(0, -0.04f, 0), new(0.36f, 0.08f, 0.06f), Palette.Dream, 0.02f), roll: -44.7f);
    });

    private readonly Model[] letters = [.. Enumerable.Range(0, Letters).Select(_ => new Model(Letter))];

    public SleepSign() => Children = [.. letters.Select(letter => letter.Node)];

    protected override void OnUpdate()
    {
        float now = (float)(Stage.Clock.World.Now / RiseSeconds);
        for (int i = 0; i < Letters; i++)
        {
            float share = (now + (float)i / Letters) % 1;
            letters[i].At = new(0.3f * share, Height * share, 0);
            letters[i].Node.Face(Vector3.Transform(Vector3.UnitZ, Turns.FromYaw(TowardsUs)));
            letters[i].Node.Scale = MathF.Min(0.5f + 0.7f * share, 6 * (1 - share));
        }
    }
}
