namespace Game;

/// <summary>The handbook: lost things on one page, noble guests on the other, and over each what it brings to know many.</summary>
public sealed class CollectionPanel : FreshPanel
{
    private const int Columns = 4;
    private const float Gap = 12, ListHeight = 620, MarkSeconds = 3;

    /// <summary>An entry that the player wants to see. It is shown once.</summary>
    public HandbookEntry? Wanted { private get; set; }

    private static CollectionManager Handbook => CollectionManager.Instance;

    public override void ShowPanel()
    {
        base.ShowPanel();
        Wanted = null;
    }

    public override void HidePanel()
    {
        base.HidePanel();
        AdsManager.ShowOnReturn();
    }

    protected override Card Lay()
    {
        HandbookPart[] parts = [Handbook.Things, Handbook.Guests];
        var tabs = new Tabs(
            new(Texts.LostThings, Page(parts[0])) { Waiting = () => parts[0].Waiting },
            new(Texts.NobleGuests, Page(parts[1])) { Waiting = () => parts[1].Waiting });
        int first = Array.FindIndex(parts, part => Wanted is null ? part.Waiting > 0 : part.Entries.Contains(Wanted));
        tabs.Open(Math.Max(first, 0));
        return new Card(Texts.Collection, Close) { Place = Centre(0, -40, 714), Icon = Icons.Album, Children = [tabs] };
    }

    private Widget Page(HandbookPart part)
    {
        HandbookTile[] tiles = [.. part.Entries.Select(entry => new HandbookTile(entry, part.Kind))];
        var list = new Scroll(Grid(Columns, Gap, padding: new(3, 4, 3, 12))) { Children = [.. tiles] };
        if (Wanted is not null && Array.IndexOf(part.Entries, Wanted) is >= 0 and var index)
        {
            list.Shift = new(0, Math.Max(index / Columns - 1, 0) * (HandbookTile.Height + Gap));
            tiles[index].IsMarked = true;
            Delay(MarkSeconds, () => tiles[index].IsMarked = false);
        }
        return new Widget
        {
            Place = Wide(),
            Layout = Column(gap: 16),
            Children =
            [
                new Text(Texts.HandbookIsFull, Styles.Plain) { Place = Wide(60, 10), Align = Align.Centre, Wraps = true, ShownIf = () => part.IsComplete },
                new RewardRoad(Icons.Album, () => part.Found,
                    [.. part.Steps.Select(step => new Milestone(step.Need, step.Reward, () => step.IsTaken, () => Take(part)))], CollectionManager.FilmOf(part),
                    () => Handbook.TakeDoubled(part)),
                new ListWindow(list, ListHeight),
            ],
        };
    }

    private static void Take(HandbookPart part)
    {
        Handbook.TakeReward(part);
        AdsManager.ShowAfterReward();
    }
}
