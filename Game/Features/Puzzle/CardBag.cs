namespace Game;

/// <summary>A bag of picture cards to be opened before the eyes of the player. The better it is, the more stars it wears.</summary>
public sealed class CardBag : Treasure
{
    private static readonly Motion[] States =
    [
        new("BagClosed", 3.4f, Motions.BagWaits), new("BagShaking", 0.9f, Motions.BagShakes),
        new("BagBursting", 0.9f, Motions.BagBursts) { Loops = false }, new("BagOpen", 2.4f, Motions.BagStaysOpen),
    ];

    /// <summary>What each looks like in a shop, the one with a single star first.</summary>
    public static readonly Picture[] Portraits = [.. Enumerable.Range(1, 5).Select(stars =>
        new Likeness(() => Still.Of(new Figure(States[0]) { Limbs = Furniture.CardBag(stars) })) { Yaw = 20, Pitch = 14 })];

    private readonly Figure body;
    private readonly Model beams;

    /// <param name="stars">From 1 to 5, as PuzzleBag1 to PuzzleBag5 are numbered.</param>
    public CardBag(int stars) => Children =
    [
        body = new Figure(States[0]) { Limbs = Furniture.CardBag(stars) },
        beams = new Model(Furniture.Beams) { At = new(0, 0.5f, -0.16f), Opacity = 0.45f, Active = false },
    ];

    public override void Play(Opening state)
    {
        beams.Active = state >= Opening.Bursting;
        body.Play(States[(int)state]);
    }

    /// <inheritdoc cref="Chest.Show"/>
    public void Show(Opening state, float share)
    {
        Play(state);
        body.Show(States[(int)state], share);
    }
}
