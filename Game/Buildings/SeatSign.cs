namespace Game;

/// <summary>Tells over a building how many of its places are taken, or of its goods are there. It is red while somebody waits in vain.</summary>
public sealed class SeatSign : Component
{
    public SeatSign(Icon icon, Func<Phrase> say) => Children =
    [
        new Sign
        {
            Children =
            [
                new Image(Skins.Sand)
                {
                    Look = () => IsShort() ? Skins.Missing : Skins.Sand,
                    OwnSize = new(188, 80),
                    Children =
                    [
                        new Image(icon) { Place = Left(12, 58, 58) },
                        new Text(say, Styles.BigHeading) { Place = Fill(74, 0, 12, 4), Align = Align.Centre },
                    ],
                },
            ],
        },
    ];

    /// <summary>Somebody waits in vain.</summary>
    public Func<bool> IsShort { private get; init; } = static () => false;
}
