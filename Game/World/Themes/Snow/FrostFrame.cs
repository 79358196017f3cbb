namespace Game;

/// <summary>Frost that creeps in from the corners of the picture while the player looks at the cold, and melts over a warm room.</summary>
public sealed class FrostFrame : Component
{
    private const float Size = 330, CreepSeconds = 2, LeastScale = 0.55f;

    private readonly Trigger middle;
    private readonly Widget frame;
    private float frost;

    public FrostFrame()
    {
        Node.Layer = GameManager.UntouchableLayer;
        middle = Node.Attach(new Trigger(new(0.5f, 1, 0.5f)) { Notices = [CharacterTrigger.WarmRoom] });
        frame = new Widget
        {
            Place = Fill(),
            IsGhost = true,
            Children = [Corner(TopLeft(0, 0, Size, Size), 0), Corner(TopRight(0, 0, Size, Size), -90), Corner(BottomRight(0, 0, Size, Size), 180),
                Corner(BottomLeft(0, 0, Size, Size), 90)],
        };
    }

    protected override void OnCreate()
    {
        Stage.Screen.Node.Add(frame);
        frame.Node.Index = 0; // behind all that can be pressed
    }

    protected override void OnEnable() => frame.Active = true;
    protected override void OnDisable() => frame.Active = false;
    protected override void OnDestroy() => frame.Destroy();

    protected override void OnLateUpdate()
    {
        Position = Stage.Camera.Target;
        float step = Stage.Clock.Real.Delta / CreepSeconds;
        frost = Math.Clamp(frost + (middle.IsTouching ? -step : step), 0, 1);
        frame.Opacity = frost;
        foreach (var corner in frame.Node.Children) corner.Scale = float.Lerp(LeastScale, 1, frost);
    }

    private static Widget Corner(Place place, float angle) => new() { Place = place, Children = [new Image(Icons.Frost) { Place = Fill(), Angle = angle }] };
}
