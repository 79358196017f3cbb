namespace Game;

/// <summary>Says what a picture without words stands for, once the pointer has rested on it for a moment.</summary>
public sealed class PointerHint : SingleInstance<PointerHint>
{
    private const float RestSeconds = 0.35f, Above = 30, Edge = 8;

    private readonly Image plate;
    private Widget? picture;
    private float rested;

    public PointerHint() => Children =
    [
        plate = new Image(Skins.Toast)
        {
            Layout = Row(padding: new(18, 8, 18, 12)),
            IsGhost = true,
            Active = false,
            Children = [new Text(() => picture?.Meaning is { } tell ? tell() : "", Styles.Hint)],
        },
    ];

    protected override Node Home => UIWindown.Instance;

    protected override void OnUpdate()
    {
        var below = Stage.Screen.Telling(Stage.Input.Pointer);
        if (Stage.Input.IsDown || Stage.Input.WasReleased) rested = float.NegativeInfinity; // what has been pressed has been understood
        else rested = below == picture ? rested + Stage.Clock.Real.Delta : 0;
        picture = below;
        bool isTelling = picture is not null && rested >= RestSeconds;
        if (plate.Active == isTelling) return;
        plate.Active = isTelling && picture!.Meaning!().ToString().Length > 0; // there may be nothing to say just now
        if (!plate.Active) return;
        Node.ToFront();
        Stage.Screen.Arrange();
        Lay(Stage.Input.Pointer / Stage.Screen.Node.Scale);
    }

    /// <summary>Above the pointer, or below it where there is no room.</summary>
    private void Lay(Vector2 pointer)
    {
        var (screen, size) = (Stage.Screen.Size, plate.Size);
        float x = Math.Clamp(pointer.X - size.X / 2, Edge, Math.Max(screen.X - size.X - Edge, Edge));
        bool hasRoom = pointer.Y + Above + size.Y < screen.Y;
        plate.Place = BottomLeft(x, hasRoom ? pointer.Y + Above : pointer.Y - 2 * Above - size.Y);
    }
}
