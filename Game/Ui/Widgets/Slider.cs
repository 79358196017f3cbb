namespace Game;

/// <summary>A number one sets by pulling a knob. It tells of every new value, also of one that code has set.</summary>
public sealed class Slider : Image
{
    private const float KnobSide = 56;

    private readonly float least, most;
    private readonly Image knob;

    public Slider(float least, float most, float value) : base(Skins.Groove)
    {
        (this.least, this.most) = (least, most);
        OwnSize = new(320, 26);
        Children = [new Image(Skins.Progress) { Place = Fill(), Share = () => Portion }, knob = new Image(Skins.Knob) { Place = Left(0, KnobSide, KnobSide) }];
        Value = value;
        Pressed = () => Value = least + (Pointer.X - KnobSide / 2) / (Size.X - KnobSide) * (most - least);
        Dragged = _ => Pressed();
    }

    public Action<float>? Changes { get; set; }

    public float Value
    {
        get;
        set
        {
            value = Math.Clamp(value, least, most);
            if (field == value) return;
            field = value;
            Changes?.Invoke(value);
        }
    }

    private float Portion => (Value - least) / (most - least);

    // Up and down is for the list it may stand in.
    protected override bool TakesDrag(Vector2 way) => MathF.Abs(way.X) > MathF.Abs(way.Y);

    protected override void OnRead() => knob.Offset = new(Portion * (Size.X - KnobSide), 0);
}
