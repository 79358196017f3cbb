namespace Game;

/// <summary>The bags that are to be had at the moment. One is shown at a time, and one can leaf through them.</summary>
public sealed class AllPackPanel : FreshPanel
{
    private const float SlideSeconds = 0.25f, Away = 700;

    private Widget pages = null!;
    private PackPage? page;
    private List<ProductResPack> packs = [];
    private int current;

    public override int Turn => 1;

    /// <summary>At a fair it lets the player take first what he has earned.</summary>
    public override bool IsTimely => !GameManager.Kind.IsEvent || EventMilestoneManager.Instance.Way.Waiting() == 0;

    public override bool HasReason => ShopManager.Instance.HasNewPack();

    public override void ShowPanel()
    {
        packs = ShopManager.Instance.lstResPack.FindAll(pack => pack.IsShowUI());
        base.ShowPanel();
        page = null;
        if (packs.Count > 0) Show(Math.Max(packs.FindIndex(pack => pack.IsFirstUnlock()), 0), way: 0);
    }

    // A bag is sold out, or its time runs out while the player looks at it. Then he sees the one before it or, where there is none, the next.
    protected override void OnUpdate()
    {
        if (packs.TrueForAll(static pack => pack.IsShowUI())) return;
        var shown = packs[current];
        int before = packs.Take(current).Count(static pack => pack.IsShowUI());
        packs.RemoveAll(static pack => !pack.IsShowUI());
        if (packs.Count == 0) Close();
        else if (packs.Contains(shown)) current = before;
        else if (before > 0) Show(before - 1, way: -1);
        else Show(0, way: 1);
    }

    protected override Card Lay() => new(Texts.Offers, Close)
    {
        Place = Centre(0, 0, 690),
        Children =
        [
            pages = new Widget
            {
                Place = Wide(PackPage.Height),
                Children = [new Text(Texts.ComeBackLater, Styles.Heading) { Place = Centre(), ShownIf = () => packs.Count == 0 }],
            },
            new Widget
            {
                Place = Wide(70),
                Children =
                [
                    Arrow(Left(96), -1, () => current > 0),
                    new Text(() => Texts.StillLeft(packs.ElementAtOrDefault(current)?.LimitCount() ?? 0), Styles.Plain)
                    {
                        Place = Centre(),
                        ShownIf = () => packs.Count > 0,
                    },
                    Arrow(Right(96), 1, () => current < packs.Count - 1),
                ],
            },
        ],
    };

    private Button Arrow(Place place, int way, Func<bool> leadsOn) => new(Skins.Sand)
    {
        Place = place,
        OwnSize = new(92, 70),
        ShownIf = leadsOn,
        Clicked = () => Show(current + way, way),
        Meaning = () => packs.ElementAtOrDefault(current + way) is { } pack ? pack.Name() : "",
        Children = [new Image(Icons.Back) { Place = Centre(0, 2, 46, 46), Angle = way > 0 ? 180 : 0, IsGhost = true }],
    };

    /// <param name="way">Above 0 the new one comes from the right, below from the left.</param>
    private void Show(int index, int way)
    {
        var (pack, old) = (packs[index], page);
        current = index;
        pack.SetShowFirst();
        page = pages.Node.Add(new PackPage(pack, () => pack.SecondsLeft, [.. pack.Content.Select(GiftBag.Part)]));
        if (way == 0 || old is null) return;
        old.FadeTo(0, SlideSeconds);
        old.SlideTo(new(-way * Away, 0), SlideSeconds, Ease.Out).Then(old.Destroy);
        page.Offset = new(way * Away, 0);
        page.SlideTo(Vector2.Zero, SlideSeconds, Ease.Out);
    }
}
