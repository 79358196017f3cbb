namespace Game;

/// <summary>A house in which nuns sleep.</summary>
/// <param name="Nuns">How many live there.</param>
public sealed record CottageView(Func<Phrase> Name, Func<int> Nuns, Func<int> Beds, LevelOffer MoreBeds);

/// <summary>Who sleeps there, which beds are free, and the button for one more.</summary>
public sealed class CottageSheet : Widget
{
    private const int Most = 8;

    public CottageSheet(CottageView cottage, Action close)
    {
        Place = Fill();
        Children =
        [
            new Card(cottage.Name, close)
            {
                Place = Bottom(8, 734),
                Icon = Icons.Bed,
                Level = () => $"{cottage.Nuns()}/{cottage.Beds()}",
                Children =
                [
                    new Image(Skins.Row)
                    {
                        Place = Wide(112),
                        Children = [new Widget { Place = Centre(), Layout = Row(gap: 8), Children = [.. Enumerable.Range(0, Most).Select(Bed)] }],
                    },
                    new OfferRow(cottage.MoreBeds),
                ],
            },
        ];

        // Behind the last bed there is room for one more, which the button below sells as well.
        Button Bed(int index) => new(Skins.FreePlate)
        {
            OwnSize = new(74, 84),
            Look = () => index < cottage.Nuns() ? Skins.SeatPlate : Skins.FreePlate,
            Clicked = () =>
            {
                if (index >= cottage.Beds()) cottage.MoreBeds.Buy();
            },
            Children = [new Image(null) { Place = Centre(0, 2, 58, 58), IsGhost = true, Look = () => What(index) }],
        };

        Icon? What(int index) =>
            index < cottage.Nuns() ? Icons.DozingNun : index < cottage.Beds() ? Icons.Bed : index == cottage.Beds() ? Icons.Plus : null;
    }
}
