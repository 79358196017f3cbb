namespace Game;

/// <summary>A house in which nuns live: who sleeps there, which beds are free, and the button for one more.</summary>
public sealed class CottageSheet : Card
{
    private const int Most = 8;

    public CottageSheet(EventBuildingStagingData cottage, Signpost signpost, Action close) : base(() => cottage.Name, close)
    {
        var beds = cottage.MakeOffer(cottage.MainUnit);
        Icon = Icons.Bed;
        Level = () => $"{cottage.NowPeopleNumber}/{cottage.MaxPeopleNumber}";
        Children =
        [
            new Image(Skins.Row)
            {
                Place = Wide(112),
                Children = [new Widget { Place = Centre(), Layout = Row(gap: 8), Children = [.. Enumerable.Range(0, Most).Select(Bed)] }],
            },
            new OfferRow(beds) { IsPointedAt = () => signpost.IsAt(cottage.MainUnit.UnitId) || signpost.IsAt(cottage.BuildingId) },
        ];

        // Behind the last bed there is room for one more, which the button below sells as well.
        Button Bed(int index) => new(Skins.FreePlate)
        {
            OwnSize = new(74, 84),
            Look = () => index < cottage.NowPeopleNumber ? Skins.SeatPlate : Skins.FreePlate,
            Clicked = () =>
            {
                if (index >= cottage.MaxPeopleNumber) beds.Buy();
            },
            Children = [new Image(null) { Place = Centre(0, 2, 58, 58), IsGhost = true, Look = () => What(index) }],
        };

        Icon? What(int index) =>
            index < cottage.NowPeopleNumber ? Icons.DozingNun
            : index < cottage.MaxPeopleNumber ? Icons.Bed
            : index == cottage.MaxPeopleNumber ? Icons.Plus
            : null;
    }
}
