namespace Game;

/// <summary>A stick to steer with. Its ground comes to where it is pressed and follows a finger that goes too far.</summary>
public sealed class Stick : Widget
{
    private const float Side = 190, Radius = Side / 2, KnobSide = 84;

    private static readonly Skin Pit = new(0x5A2F1C, 0x5A2F1C, 0xFFFFFF, Radius), Head = new(0xFFFFFF, 0xE9DCC6, 0x5A2F1C, KnobSide / 2);

    private readonly float deadZone;
    private readonly Widget ground;
    private readonly Image knob;
    private Vector2 bend;

    /// <param name="deadZone">How far it bends without effect, as a share of the way to its edge.</param>
    public Stick(float deadZone)
    {
        this.deadZone = deadZone;
        OwnSize = new(Side, Side);
        Children =
        [
            ground = new Widget
            {
                Place = Fill(),
                IsGhost = true,
                Children = [new Image(Pit) { Place = Fill(), Opacity = 0.3f }, knob = new Image(Head) { Place = Centre(0, 0, KnobSide, KnobSide) }],
            },
        ];
        Pressed = () => ground.Offset = Pointer - new Vector2(Radius);
        Dragged = way => Bend(bend + way);
        Released = () =>
        {
            Bend(default);
            ground.Offset = default;
        };
    }

    /// <summary>Where it is pushed; as long as 1 however far that is.</summary>
    public Vector2 Push
    {
        get
        {
            if (bend.Length() < 0.01f) return default;
            var way = Vector2.Normalize(bend);
            return new(MathF.Abs(bend.X) > deadZone * Radius ? way.X : 0, MathF.Abs(bend.Y) > deadZone * Radius ? way.Y : 0);
        }
    }

    private void Bend(Vector2 wanted)
    {
        bend = wanted.Length() > Radius ? Vector2.Normalize(wanted) * Radius : wanted;
        ground.Offset += wanted - bend;
        knob.Offset = bend;
    }
}
