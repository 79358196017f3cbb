namespace Game;

/// <summary>Over a list of things that can be learnt: where that comes from, and how much of it there is.</summary>
public sealed class HintRow : Widget
{
    public HintRow(Func<Phrase> hint, Picture icon, Func<Phrase> amount)
    {
        Place = Wide(60);
        Children =
        [
            new Text(hint, Styles.Plain) { Place = Fill(4, 0, 226, 0), Align = Align.Left, Wraps = true },
            new Counter(icon, amount) { Place = Right(6, 186, 50) },
        ];
    }
}
