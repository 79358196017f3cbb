namespace Game;

/// <summary>What a new name costs, and who is told of it.</summary>
public sealed record Renaming(string Name, Func<Phrase> Hint, Func<Phrase> Words, Price Price, Action<string> Confirm);

/// <summary>Where the player chooses his face and his name.</summary>
public sealed class ProfileEditor : Card
{
    private readonly Widget head;

    /// <param name="chosen">The number of his head, counted from 1.</param>
    public ProfileEditor(Func<Phrase> title, Func<int> chosen, Action<int> choose, Action close) : base(title, close)
    {
        Place = Centre(0, 0, 690);
        Children =
        [
            head = new Widget
            {
                Place = Wide(206),
                Children =
                [
                    new Image(Skins.ChosenPortrait)
                    {
                        Place = Left(6, 196, 196),
                        Children = [new Image(null) { Place = Fill(8, 8, 8, 12), Look = () => HeadIcons.Of(chosen()) }],
                    },
                ],
            },
            new Widget
            {
                Layout = Grid(columns: 5, gap: 14, padding: new(0, 8, 0, 0)),
                Children = [.. HeadIcons.All.Select((picture, i) => Choice(picture, () => chosen() == i + 1, () => choose(i + 1)))],
            },
        ];
    }

    public required Renaming Renaming
    {
        init
        {
            var input = new TextField(value.Hint) { OwnSize = new(370, 68), Words = value.Name, MaxLength = 24 };
            head.Node.Add(new Widget
            {
                Place = Fill(222, 0, 6, 0),
                Layout = Column(gap: 12),
                Children =
                [
                    new Text(value.Words, Styles.Plain) { Place = Wide(34), Align = Align.Centre },
                    input,
                    new PriceButton(value.Price, () => value.Confirm(input.Words)) { OwnSize = new(230, 80) },
                ],
            });
        }
    }

    private static Button Choice(Picture picture, Func<bool> isChosen, Action choose) => new(Skins.Portrait)
    {
        OwnSize = new(114, 114),
        Look = () => isChosen() ? Skins.ChosenPortrait : Skins.Portrait,
        Clicked = choose,
        Children =
        [
            new Image(picture) { Place = Fill(6, 6, 6, 9), IsGhost = true },
            new Image(Icons.Check) { Place = BottomRight(-8, -8, 44, 44), IsGhost = true, ShownIf = isChosen },
        ],
    };
}
