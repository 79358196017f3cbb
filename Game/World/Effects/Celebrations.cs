namespace Game;

/// <summary>The great moments of the house: a building stands, or has grown. Dust flies up, paper rains down, and a banner says what has changed.</summary>
public sealed class Celebrations : Component
{
    private const float LookSize = 18, Width = 6.5f, Depth = 5;
    private const int Puffs = 10, Cannons = 4;

    private static readonly Spray[] Papers =
    [
        .. from colour in (Colour[])[0xFFC93C, 0xE2574C, 0x4CC3EE, 0x7CC45A, 0xB98AE0]
           select new Spray(new(mesh => mesh.Box(Vector3.Zero, new(0.42f, 0.02f, 0.28f), colour, 0)), 16, 2.8f)
           {
               Speed = new(0, 10, 0),
               Spread = 4,
               Gravity = 9,
               LastSize = 0.8f,
           },
    ];

    protected override void OnCreate()
    {
        Hear<BuildingOpened>(news =>
        {
            if (BuildManager.Instance.init) Run(Open(news.Building));
        });
        Hear<BuildingEnlarged>(news => Run(Enlarge(news.Building, news.Level)));
    }

    /// <summary>The camera goes to the new house, so it waits until no panel is open and the banner of the one before it has gone.</summary>
    private async Routine Open(int building)
    {
        await Until(() => !UIWindown.Instance.HaveUI() && !Fanfare.Instance.IsPlaying);
        if (BuildManager.Instance.GetBuild(building) is { } house) _ = CameraManager.Instance.LookAt(house.Position, LookSize);
        Celebrate(building, 1);
    }

    /// <summary>
    /// A house of the fair grows minutes after it was paid for, when anything can be open, and several do while one is away. A sheet leaves the banner room.
    /// </summary>
    private async Routine Enlarge(int building, int level)
    {
        await Until(() => UIManager.ShowsWorld && !Fanfare.Instance.IsPlaying);
        Celebrate(building, level);
    }

    private void Celebrate(int building, int level)
    {
        if (BuildManager.Instance.GetBuild(building) is not { } house) return;
        for (int i = 0; i < Puffs; i++) EffectManager.Instance.GetSmoke(house.Position + Ring(i, Puffs), 3);
        for (int i = 0; i < Cannons; i++)
            foreach (var paper in Papers) Stage.Drawables.Particles.Emit(paper, house.Position + 0.8f * Ring(i + 0.5f, Cannons));
        Fanfare.Instance.Play(building, level);
    }

    private static Vector3 Ring(float step, int steps)
    {
        var (sin, cos) = MathF.SinCos(step * MathF.Tau / steps);
        return new(Width * sin, 0.5f, Depth * cos);
    }
}
