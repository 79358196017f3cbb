namespace Game;

/// <summary>
/// A chest or a bag waits for a tap. It shakes and bursts, the cards come out face down and turn round one by one. What deserves a cheer comes forward before
/// its beams, and so does the best, which is the last. A tap hurries on.
/// </summary>
public sealed class TreasureShow : Widget
{
    private const float BestScale = 1.75f, Moment = 0.5f;

    private static readonly Place InMiddle = Centre(0, -30, 620, 560), BelowTitle = Top(142, 600);
    private static readonly Vector2 Mouth = new(0, -300), BestPlace = new(0, 262);

    private readonly Treasure? chest;
    private readonly Func<Phrase> verdict;
    private readonly Action close;
    private readonly Showcase? view;
    private readonly Image glory;
    private readonly FoundCard[] cards;
    private readonly CardSpread spread;
    private readonly Widget hint, end, next;
    private Func<Phrase> title, advice = Texts.TapToOpen;
    private Wait? tap;
    private bool isHurried, isOver;

    /// <param name="chest">What is to be opened, if the cards have been in anything.</param>
    /// <param name="name">What it is called.</param>
    /// <param name="verdict">Said over the best card when nothing better is to be said.</param>
    /// <param name="cards">What is in it, the best last.</param>
    public TreasureShow(Treasure? chest, Func<Phrase> name, Func<Phrase> verdict, FoundCard[] cards, Action close)
    {
        (this.chest, this.verdict, this.cards, this.close) = (chest, verdict, cards, close);
        spread = new CardSpread(cards.Length - 1);
        title = name;
        Place = Fill();
        Clicked = Tap;
        Children =
        [
            new Image(Skins.Backdrop) { Place = Fill(-2000), IsGhost = true }, // over all of the window also while the panel grows
            glory = new Image(Icons.Glory) { Place = Centre(BestPlace.X, BestPlace.Y, 1000, 1000), IsGhost = true, Opacity = 0 },
            .. chest is not null ? [view = new Showcase(chest, height: 1.1f, size: 1.9f) { Place = InMiddle }] : (Widget[])[],
            .. cards.Select(card => card.Widget),
            new Text(() => title(), Styles.BigTitle) { Place = Top(70, 690), Align = Align.Centre },
            hint = new Text(() => advice(), Styles.Amount) { Place = Bottom(250, 600), Align = Align.Centre, Active = chest is not null },
            end = new GreenButton(Texts.Wonderful, close) { Place = Bottom(36, 300, 92), Active = false },
            next = new Text(Texts.TapToContinue, Styles.Amount) { Place = Bottom(62, 600), Align = Align.Centre, Active = false },
        ];
        foreach (var card in cards) (card.Widget.Offset, card.Widget.Node.Scale) = (Mouth, 0);
    }

    protected override void OnStart() => Toast.Instance.Hide(); // whoever has just sold it says so where its name stands

    protected override void OnEnable()
    {
        view?.Node.Scale = 0.4f;
        view?.ScaleTo(1.2f, 0.45f, Ease.OutBack);
        Run(Open());
    }

    private async Routine Open()
    {
        if (chest is not null) await OpenChest(chest, view!);
        await Deal();
        foreach (var card in cards) await Turn(card);
        await RealSeconds(Moment); // so that a tap too many does not close it
        end.Active = isOver = true;
    }

    private async Routine OpenChest(Treasure chest, Showcase view)
    {
        await Tapped();
        Shake(chest, view);
        await Pause(0.8f);
        Burst(chest);
        await Pause(0.4f);
    }

    private void Shake(Treasure chest, Showcase view)
    {
        hint.Active = false;
        title = () => "";
        chest.Play(Opening.Shaking);
        view.ScaleTo(1, Moment);
        view.SlideTo(spread.ChestPlace, Moment, Ease.InOut);
        AudioManager.Instance.ChestShakes();
    }

    private static void Burst(Treasure chest)
    {
        chest.Play(Opening.Bursting);
        AudioManager.Instance.Unlock();
    }

    private async Routine Deal()
    {
        for (int i = 0; i < cards.Length; i++)
        {
            bool isBest = i == cards.Length - 1;
            Lay(cards[i], isBest ? new(BestPlace - new Vector2(0, 110), 1, 0) : spread[i]);
            await Pause(0.12f);
        }
        await Pause(0.3f);
        chest?.Play(Opening.Open);
    }

    private async Routine Turn(FoundCard card)
    {
        bool isBest = card == cards[^1], isGreat = card.Cheer is not null && !isHurried;
        if (isBest) await Pause(Moment); // one moment of doubt
        AudioManager.Instance.CardTurned(card.Rarity);
        var turned = card.Widget.Flip();
        if (isBest || isGreat) BringForward(card);
        if (isHurried && !isBest) await RealSeconds(0.05f);
        else await turned;
        if (isBest || isGreat) Shine(card);
        if (!isGreat || isBest) return;
        next.Active = true;
        await Tapped();
        PutBack(card);
    }

    private void BringForward(FoundCard card)
    {
        card.Widget.Node.Index = end.Node.Index - 3; // before all others, behind the words
        Lay(card, new(BestPlace, BestScale, 0));
    }

    private void Shine(FoundCard card)
    {
        title = card.Cheer ?? verdict;
        if (card.Merit is { } merit) (advice, hint.Place, hint.Active) = (merit, BelowTitle, true);
        glory.Angle = 0;
        glory.FadeTo(1, 0.25f);
        glory.TurnTo(40, 6, Ease.Out);
    }

    private void PutBack(FoundCard card)
    {
        title = () => "";
        hint.Active = next.Active = false;
        glory.FadeTo(0, 0.2f);
        Lay(card, spread[Array.IndexOf(cards, card)]);
    }

    private static void Lay(FoundCard card, Spot spot)
    {
        const float Seconds = 0.35f;

        card.Widget.SlideTo(spot.At, Seconds, Ease.OutBack);
        card.Widget.ScaleTo(spot.Scale, Seconds, Ease.OutBack);
        card.Widget.TurnTo(spot.Angle, Seconds);
    }

    private void Tap()
    {
        if (isOver) close();
        else if (tap is { IsOver: false }) tap.Complete();
        else isHurried = true;
    }

    private Wait Tapped() => tap = new Wait(this);

    private Pause Pause(float seconds)
    {
        double due = Stage.Clock.Real.Now + seconds;
        return Until(() => isHurried || Stage.Clock.Real.Now >= due);
    }
}
