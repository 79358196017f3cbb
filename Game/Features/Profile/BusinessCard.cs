namespace Game;

/// <summary>Who the player is to others.</summary>
public sealed record Profile(Func<Phrase> Name, Func<int> Head)
{
    public required Func<Phrase> Id { get; init; }

    /// <summary>The trophies on his card. It has room for three.</summary>
    public required Func<Trophy[]> Shown { get; init; }

    /// <summary>All that he has won.</summary>
    public required Trophy[] Won { get; init; }

    /// <summary>Puts a trophy on the card or takes it away.</summary>
    public required Action<Trophy> Toggle { get; init; }

    public required Action Edit { get; init; }
    public required Action Save { get; init; }
}

/// <summary>The player's card: his face, his name, and on a shelf the trophies he is proudest of. Below it, if he wants, all others to choose from.</summary>
public sealed class BusinessCard : Card
{
    private const int Slots = 3;

    private readonly Widget picker;

    public BusinessCard(Profile profile, Func<Phrase> title, Func<Phrase> choose, Func<Phrase> none, Func<Phrase> save, Action close) : base(title, close)
    {
        Place = Centre(0, 0, 690);
        Children =
        [
            new Widget
            {
                Place = Wide(356),
                Children =
                [
                    new Image(Skins.Portrait)
                    {
                        Place = TopLeft(6, 6, 176, 176),
                        Children = [new Image(null) { Place = Fill(8, 8, 8, 10), Look = () => HeadIcons.Of(profile.Head()) }],
                    },
                    new Text(profile.Name, Styles.Title with { Colour = Colour.White }) { Place = TopLeft(206, 30, 330, 56), Align = Align.Left },
                    new Text(profile.Id, Styles.Small) { Place = TopLeft(208, 92, 330, 30), Align = Align.Left },
                    new Button(Skins.Sand)
                    {
                        Place = TopRight(4, 26, 72, 72),
                        Clicked = profile.Edit,
                        Children = [new Image(Icons.Pencil) { Place = Centre(0, 2, 46, 46), IsGhost = true }],
                    },
                    new Image(Skins.Wall) { Place = Foot(0, 150) },
                    new Widget { Place = Bottom(4), Layout = Row(gap: 26), Children = [.. Enumerable.Range(0, Slots).Select(i => Slot(profile, i))] },
                ],
            },
            picker = new Widget
            {
                Place = Wide(),
                Layout = Column(gap: 14),
                Active = false,
                Children =
                [
                    new Text(() => profile.Won.Length == 0 ? none() : choose(), Styles.Plain) { Place = Wide(34), Align = Align.Centre },
                    new Widget { Layout = Grid(columns: 5, gap: 12), Children = [.. profile.Won.Select(trophy => Choice(profile, trophy))] },
                    new GreenButton(save, profile.Save) { OwnSize = new(300, 84) },
                ],
            },
        ];
    }

    public void Choose() => picker.Active = true;

    private Button Slot(Profile profile, int index)
    {
        Trophy? shown() => profile.Shown() is var trophies && index < trophies.Length ? trophies[index] : null;
        return new(null)
        {
            OwnSize = new(172, 190),
            Clicked = () =>
            {
                if (!picker.Active) Choose();
                else if (shown() is { } trophy) profile.Toggle(trophy);
            },
            Children =
            [
                new Image(null) { Place = Bottom(14, 162, 162), Look = () => shown()?.Icon, IsGhost = true },
                new Image(Icons.Plus) { Place = Bottom(44, 64, 64), ShownIf = () => shown() is null, IsGhost = true },
            ],
        };
    }

    private static Button Choice(Profile profile, Trophy trophy)
    {
        int number() => Array.IndexOf(profile.Shown(), trophy) + 1;
        return new(Skins.Tile)
        {
            OwnSize = new(116, 126),
            Look = () => number() > 0 ? Skins.ChosenTile : profile.Shown().Length < Slots ? Skins.Tile : Skins.LockedTile,
            Clicked = () => profile.Toggle(trophy),
            Children =
            [
                new Image(trophy.Icon) { Place = Fill(6, 6, 6, 10), IsGhost = true },
                new Badge(number),
            ],
        };
    }
}
