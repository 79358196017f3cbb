namespace Game;

/// <summary>Bells that are a loudspeaker. They swing with the music as long as they are whole.</summary>
public sealed class BellTower : Component
{
    private const float BeatSeconds = 0.6f, Swell = 0.035f, Lean = 9, PuffEvery = 0.7f;

    private readonly Func<bool> isPlaying;
    private readonly Model bells;

    public BellTower(Shape shape, Func<bool> isPlaying)
    {
        this.isPlaying = isPlaying;
        Children = [bells = new Model(shape)];
    }

    public bool IsBroken { get; set; }

    protected override void OnStart() => Every(PuffEvery, () =>
    {
        if (IsBroken) EffectManager.Instance.GetSmoke(Position + Vector3.UnitY, 0.5f);
    });

    protected override void OnUpdate()
    {
        float beat = MathF.Sin((float)(Stage.Clock.World.Now / BeatSeconds % 1) * MathF.Tau);
        bells.Node.Scale = isPlaying() && !IsBroken ? 1 + Swell * beat : 1;
        bells.Node.Turn = Quaternion.CreateFromYawPitchRoll(0, 0, float.DegreesToRadians(IsBroken ? Lean + beat : 0));
    }
}
