namespace Game;

/// <summary>What something does now and what it will do after the next level.</summary>
public sealed class EffectRow : Image
{
    public EffectRow(Picture icon, Func<Phrase> name, Func<Phrase> now, Func<Phrase> next) : base(Skins.Row)
    {
        Place = Wide(92);
        Children =
        [
            new Image(icon) { Place = Left(12, 48, 48) },
            new Text(name, Styles.Small) { Place = Fill(70, 5, 8, 43), Align = Align.Left, Wraps = true },
            new Widget
            {
                Place = BottomLeft(70, 9, 0, 34),
                Layout = Row(gap: 10),
                Children = [new Text(now, Styles.Heading), new Image(Icons.Arrow) { OwnSize = new(30, 30) }, new Text(next, Styles.BigEffect)],
            },
        ];
    }
}
