namespace Game;

/// <summary>The player has missed the end of an event. What it had for him is his already, and here he sees what that was.</summary>
public sealed class EventGiftsPanel : FreshPanel
{
    private const int Columns = 5;

    public IReadOnlyList<ResData> Gifts { get; set; } = [];

    public override int Turn => -3; // before the trophy and the chests that are among them

    protected override Widget Lay()
    {
        var gifts = GiftOfferPanel.SumUp(Gifts);
        return new Card(Texts.FairIsOver, Close)
        {
            Children =
            [
                new SisterSays(Texts.GiftsCameHome),
                new Widget
                {
                    Place = Centre(),
                    Layout = Grid(Math.Clamp(gifts.Length, 1, Columns), gap: 12, padding: new(0, 8, 0, 16)),
                    Children = [.. gifts.Select(static gift => new Tile(gift))],
                },
                new GreenButton(Texts.Wonderful, Close) { Place = Centre(0, 0, 300, 88) },
            ],
        };
    }
}
