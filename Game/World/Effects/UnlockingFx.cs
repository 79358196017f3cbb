namespace Game;

/// <summary>A building site: planks and a crane where a building is to stand, planks alone where one grows. Dust rises as long as it is there.</summary>
public sealed class UnlockingFx : Component
{
    private const float DustSeconds = 1.2f;

    private static readonly Shape
        Scaffold = new(mesh =>
        {
            foreach (float x in (float[])[-1.6f, 0, 1.6f])
                foreach (float z in (float[])[-0.5f, 0.5f]) mesh.Box(new(x, 0, z), new(0.12f, 2.6f, 0.12f), Palette.LightWood, 0.02f);
            foreach (float y in (float[])[0.8f, 1.7f, 2.5f]) mesh.Box(new(0, y, 0), new(3.6f, 0.08f, 1.2f), Palette.Wood, 0.02f);
            mesh.Box(new(-0.8f, 0.88f, 0), new(0.7f, 0.35f, 0.5f), 0xB5654A, 0.03f);
            mesh.Box(new(0.9f, 1.78f, 0), new(0.5f, 0.3f, 0.4f), Palette.Stone, 0.03f);
        }),
        Crane = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.5f, 0.2f, 0.5f), Palette.Iron, 0.03f);
            mesh.Box(new(0, 0.2f, 0), new(0.18f, 3.6f, 0.18f), Palette.Gold, 0.03f);
            mesh.Box(new(0.9f, 3.6f, 0), new(2.6f, 0.14f, 0.14f), Palette.Gold, 0.03f);
            mesh.Box(new(2, 2.3f, 0), new(0.04f, 1.3f, 0.04f), Palette.Iron, 0.01f);
            mesh.Box(new(2, 1.9f, 0), new(0.5f, 0.4f, 0.4f), Palette.Wood, 0.03f);
        });

    private readonly Model crane;

    public UnlockingFx(int id)
    {
        Id = id;
        Active = false;
        Children = [new Model(Scaffold), crane = new Model(Crane) { At = new(-2.4f, 0, 0.6f) }];
    }

    public int Id { get; }

    /// <summary>A building is new here; otherwise one grows.</summary>
    public bool IsUnlock { get => crane.Active; set => crane.Active = value; }

    protected override void OnEnable() => Every(DustSeconds, () => EffectManager.Instance.GetRecycleSmoke(Position));

    protected override void OnUpdate() => crane.Yaw = 25 * MathF.Sin((float)Stage.Clock.World.Now);
}
