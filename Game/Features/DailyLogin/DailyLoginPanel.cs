namespace Game;

/// <summary>Thirty days with three gifts each: for everybody, for a film, and for players who have bought more of them.</summary>
public sealed class DailyLoginPanel : FreshPanel
{
    private const float Height = 740;

    public override int Turn => 3;
    public override bool HasReason => Array.Exists(Gifts.Days, DailyLoginManager.HasGiftWithoutFilm);

    private static DailyLoginManager Gifts => DailyLoginManager.Instance;

    private static TrackHead[] Heads =>
    [
        new(Rarity.Common, Texts.GiftForAll),
        new(Rarity.Rare, Texts.GiftForFilm, words: Texts.Watch),
        new(Rarity.Epic, Texts.MoreGifts, Pack),
    ];

    protected override Card Lay()
    {
        var list = new Scroll(Column()) { Children = [.. Gifts.Days.Select(RowOf)] };
        list.Shift = GiftRow.ShiftTo(Array.FindIndex(Gifts.Days, DailyLoginManager.HasGiftWithoutFilm), Gifts.Days.Length, Height);
        return new Card(Texts.GiftADay, Close)
        {
            Place = Centre(0, -40, 710),
            Children =
            [
                new Widget
                {
                    Place = Wide(128),
                    Children =
                    [
                        new Image(Icons.Calendar) { Place = Left(-4, 78, 78) },
                        new Widget { Place = Fill(GiftRow.Head, 0, 0, 0), Layout = Shares(gap: 10), Children = [.. Heads] },
                    ],
                },
                new ListWindow(list, Height),
            ],
        };
    }

    private static GiftOffer Pack() =>
        new(DailyLoginManager.MoreGifts, Texts.MoreGifts, DailyLoginManager.MoreGiftsOf(Gifts.Days),
            DailyLoginManager.MoreGiftsOf(Gifts.Days.Where(DailyLoginManager.IsOpen)));

    private static GiftRow RowOf(DayOfGifts day) => new(day.Day, () => DailyLoginManager.IsOpen(day), [.. day.Gifts.Select(gift =>
        new GiftTile(gift, () => DailyLoginManager.StateOf(day, gift), () => Take(day, gift)) { Unlock = static () => GiftOfferPanel.Show(Pack()) })]);

    private static void Take(DayOfGifts day, OneTimeGift gift)
    {
        DailyLoginManager.Take(day, gift);
        if (!gift.NeedsFilm) AdsManager.ShowAfterReward();
    }
}
