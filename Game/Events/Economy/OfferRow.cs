namespace Game;

/// <summary>Something that grows, in one row: what it is, what the next level brings, how far the next reward is, and the button that buys it.</summary>
public sealed class OfferRow : Image
{
    private const float Start = 122, End = 212;

    public OfferRow(LevelOffer offer) : base(Skins.Row)
    {
        Place = Wide(116);
        Children =
        [
            new Tile(offer.Icon, () => Texts.Level(offer.Level())) { Place = Left(14, 92, 92), IsGhost = true },
            name = new Text(offer.Name, Styles.Heading) { Place = Fill(Start, 18, End, 58), Align = Align.Left, Wraps = true },
            gain = new Gain(offer) { Place = Fill(Start, 54, End, 8) },
            new LevelButton(offer) { Place = Right(14), IsPointedAt = () => IsPointedAt() },
        ];
    }

    private readonly Text name, gain;

    /// <summary>The player has been sent here.</summary>
    public Func<bool> IsPointedAt { get; init; } = static () => false;

    /// <summary>How far it is to the next reward, and what that is.</summary>
    public EventUnitStagingData Road
    {
        init
        {
            name.Place = Fill(Start, 8, End, 72);
            gain.Place = Fill(Start, 46, End, 40);
            Children =
            [
                new ProgressBar(() => value.Progress, () => $"{value.curlevel} / {value.UIMaxLevel}") { Place = Fill(Start, 82, End + 34, 12) },
                new Image(Skins.Goal)
                {
                    Place = BottomRight(End - 8, 5, 58, 34),
                    ShownIf = () => value.NextMark is not null,
                    Children =
                    [
                        new Widget
                        {
                            Place = Centre(0, 1),
                            Layout = Row(gap: 1),
                            Children =
                            [
                                new Image(null) { OwnSize = new(28, 28), Look = () => value.NextMark?.Icon, ShownIf = () => value.NextMark?.Icon is not null },
                                new Text(() => value.NextMark is { } next ? next.Words() : "", Styles.Badge),
                            ],
                        },
                    ],
                },
            ];
        }
    }
}
