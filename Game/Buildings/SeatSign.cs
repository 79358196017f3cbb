namespace Game;

/// <summary>Tells over a building how many of its places are taken.</summary>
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
                    OwnSize = new(124, 56),
                    Children = [new Image(icon) { Place = Left(8, 42, 42) }, new Text(say, Styles.Heading) { Place = Left(54, 60) }],
                },
            ],
        },
    ];
}
