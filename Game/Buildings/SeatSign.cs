namespace Game;

/// <summary>Tells over a building how many of its places are taken, and in red that somebody waits in vain for one.</summary>
public sealed class SeatSign : Component
{
    private static readonly TextStyle Usual = Styles.BigHeading, Short = Usual with { Colour = Palette.Red };

    private readonly Text words;

    public SeatSign(Icon icon, Func<Phrase> say) => Children =
    [
        new Sign
        {
            Children =
            [
                new Image(Skins.Sand)
                {
                    OwnSize = new(188, 80),
                    Children = [new Image(icon) { Place = Left(12, 58, 58) }, words = new Text(say, Usual) { Place = Fill(74, 0, 12, 4), Align = Align.Centre }],
                },
            ],
        },
    ];

    /// <summary>Somebody waits for a place and there is none.</summary>
    public Func<bool> IsShort { get; init; } = () => false;

    protected override void OnUpdate() => words.Style = IsShort() ? Short : Usual;
}
