namespace Game;

/// <summary>
/// A chest is opened: it shakes, the lid flies up, the cards come out face down and turn round one by one. The last is the best: it comes forward before
/// its beams. A press hurries on.
/// </summary>
public sealed class ChestShow : Widget
{
    private const float Wide = 168, BestScale = 1.75f, Haste = 6;

    private static readonly Vector2 Mouth = new(0, -300), BestPlace = new(0, 262);

    private readonly Chest chest;
    private readonly Showcase view;
    private readonly Image glory;
    private readonly FlipCard[] cards;
    private readonly Widget end;
    private bool isHurried;

    /// <param name="rarity">Of the chest.</param>
    /// <param name="cards">What is in it, the best last. Up to five have room.</param>
    /// <param name="end">What stands there when all has been seen: words, and a button to go on.</param>
    public ChestShow(Rarity rarity, RewardCard[] cards, Widget end)
    {
        Place = Fill();
        Clicked = () => isHurried = true;
        Children =
        [
            glory = new Image(Icons.Glory) { Place = Centre(BestPlace.X, BestPlace.Y, 1000, 1000), IsGhost = true, Opacity = 0 },
            view = new Showcase(chest = new Chest(rarity), height: 0.8f, size: 1.3f) { Place = Centre(0, -346, 520, 400) },
            .. this.cards = [.. cards.Select(card => new FlipCard(card) { Place = Centre(Mouth.X, Mouth.Y), IsGhost = true })],
            this.end = end,
        ];
        foreach (var card in this.cards) card.Node.Scale = 0;
        end.Active = false;
    }

    protected override void OnEnable() => Run(Open());

    private async Routine Open()
    {
        await view.Tween(Short(0.6f), share => view.Angle = 4 * (1 - share) * MathF.Sin(share * 30), Ease.Linear);
        await view.Tween(Short(0.3f), share => chest.Open = 74 * share, Ease.OutBack);
        for (int i = 0; i < cards.Length; i++)
        {
            Fan(i);
            await RealSeconds(Short(0.12f));
        }
        await RealSeconds(Short(0.3f));
        foreach (var card in cards[..^1]) await card.Flip();
        await RealSeconds(Short(0.5f)); // one moment of doubt
        await BringForward(cards[^1]);
        Shine();
        end.Active = true;
    }

    private void Fan(int index)
    {
        const float Seconds = 0.35f;

        float fromMiddle = index - (cards.Length - 2) / 2f;
        bool isBest = index == cards.Length - 1;
        cards[index].ScaleTo(1, Seconds, Ease.OutBack);
        cards[index].SlideTo(isBest ? BestPlace - new Vector2(0, 110) : new(Wide * fromMiddle, -64 - 16 * fromMiddle * fromMiddle), Seconds, Ease.OutBack);
        if (!isBest) cards[index].TurnTo(-6 * fromMiddle, Seconds);
    }

    private static Wait BringForward(FlipCard best)
    {
        best.SlideTo(BestPlace, 0.35f, Ease.OutBack);
        best.ScaleTo(BestScale, 0.35f, Ease.OutBack);
        return best.Flip();
    }

    private void Shine()
    {
        glory.FadeTo(1, 0.25f);
        glory.TurnTo(40, 6, Ease.Out);
    }

    private float Short(float seconds) => isHurried ? seconds / Haste : seconds;
}
