namespace Game;

/// <summary>The board with the keys of the house. Those where something waits swing on their hooks.</summary>
public sealed class KeyRack : Image
{
    public const float Width = 150, Height = 160;

    public KeyRack(int columns, params HungKey[] keys) : base(Skins.Board)
    {
        Columns = columns;
        Children = [.. keys];
    }

    public int Columns { set => Layout = Grid(value, cell: new(Width, Height), padding: new(16, 16, 16, 10)); }
}

/// <summary>One way into a feature, hanging on its hook.</summary>
public sealed class HungKey : Widget
{
    private const float SwingSeconds = 1.6f, Degrees = 5;

    private readonly HomeKey way;
    private readonly Widget key;

    public HungKey(HomeKey way, Action clicked)
    {
        this.way = way;
        ShownIf = () => way.IsThere;
        OwnSize = new(KeyRack.Width, KeyRack.Height);
        Children =
        [
            key = new Widget
            {
                Place = new(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), new(0, -12), new(112, 128)), // it turns about its hook
                Children =
                [
                    new Image(Skins.String) { Place = Top(2, 8, 26) },
                    new SideButton(way.Icon, way.Label, clicked)
                    {
                        Place = Top(16, 84, 84),
                        NameWidth = 144,
                        Children = [new KeyNote(way), new Badge(way.Waiting)],
                    },
                ],
            },
            new Image(Skins.Peg) { Place = Top(8, 22, 22), IsGhost = true },
        ];
    }

    protected override void OnUpdate() => key.Angle = way.Waiting() > 0 ? Degrees * MathF.Sin((float)(Stage.Clock.Real.Now / SwingSeconds % 1) * MathF.Tau) : 0;
}
