namespace Game;

/// <summary>The pass: how far it has come, its three tracks, and all of its levels.</summary>
public sealed class PassPage : Widget
{
    private const float Height = 690;

    private readonly Scroll list;
    private int waiting;

    public PassPage()
    {
        Place = Wide();
        Layout = Column(gap: 14);
        Children =
        [
            new PassHead(),
            new Widget
            {
                Place = Wide(128),
                Children =
                [
                    new Image(Icons.Calendar) { Place = Left(-4, 78, 78) },
                    new Widget
                    {
                        Place = Fill(GiftRow.Head, 0, 0, 0),
                        Layout = Shares(gap: 10),
                        Children = [.. Enum.GetValues<PassTrack>().Select(HeadOf)],
                    },
                ],
            },
            new ListWindow(list = new Scroll(Column()) { Children = [.. Pass.Levels.Select(RowOf)] }, Height)
            {
                Children = [.. Pass.Levels.Where(level => level.IsValuable).Select(AheadOf)],
            },
        ];
        GoToGift();
    }

    private static BPMgr Pass => BPMgr.Instance;

    // There are more of them when a level has been reached or a track bought.
    protected override void OnUpdate()
    {
        int before = waiting;
        waiting = Pass.Waiting;
        if (waiting > before) GoToGift();
    }

    // To the first gift that can be taken, or else to where one has come.
    private void GoToGift()
    {
        int first = Array.FindIndex(Pass.Levels, level => level.Gifts.Any(gift => Pass.StateOf(gift) == RewardState.Ready));
        if (first < 0) first = Pass.UnlockLevel - Pass.Levels[0].Number;
        list.Shift = GiftRow.ShiftTo(first, Pass.Levels.Length, Height);
    }

    private static TrackHead HeadOf(PassTrack track) =>
        new((Rarity)track, () => Texts.NameOf(track), BPMgr.ProductOf(track) is { } product ? () => OfferOf(track, product) : null);

    private static GiftOffer OfferOf(PassTrack track, ProductOnce product) =>
        new(product, () => Texts.NameOf(track), Pass.GiftsOf(track), Pass.GiftsOf(track, Pass.UnlockLevel));

    private static GiftRow RowOf(PassLevel level) => new(level.Number, () => Pass.UnlockLevel >= level.Number, [.. level.Gifts.Select(TileOf)]);

    private static GiftTile TileOf(PassGift gift) => new(gift, () => Pass.StateOf(gift), () => Pass.Take(gift))
    {
        Unlock = () => GiftOfferPanel.Show(OfferOf(gift.Track, BPMgr.ProductOf(gift.Track)!)),
    };

    // The next level worth looking forward to stands at the foot of the list until one gets there.
    private Image AheadOf(PassLevel level) => new(Skins.Card)
    {
        Place = Foot(-20, GiftRow.Height + 30, -12),
        ShownIf = () => level == Pass.Levels.FirstOrDefault(next =>
            next.IsValuable && TopOf(next) > list.Shift.Y + Height && !next.Gifts.All(gift => gift.IsTaken)),
        Children = [new Widget { Place = Fill(12, 8, 12, 22), Children = [RowOf(level)] }],
    };

    private static float TopOf(PassLevel level) => (level.Number - Pass.Levels[0].Number) * GiftRow.Height;
}
