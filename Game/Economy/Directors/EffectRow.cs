namespace Game;

/// <summary>What a director does now and what he will do after the next level.</summary>
public sealed class EffectRow : Image
{
    private static readonly Vector2 Value = new(112, 34); // two of them and the arrow fill the row

    public EffectRow(Director director, int effect) : base(Skins.Row)
    {
        Place = Wide(92);
        Children =
        [
            new Image(director.GetEffectIcon(effect)) { Place = Left(12, 48, 48) },
            new Text(() => director.GetEffectName(effect), Styles.Small) { Place = Fill(70, 5, 8, 43), Align = Align.Left, Wraps = true },
            new Widget
            {
                Place = BottomLeft(70, 9, 0, 34),
                Layout = Row(gap: 4),
                Children =
                [
                    new Text(() => director.GetEffectValue(effect, director.level), Styles.Heading)
                        { OwnSize = Value, Align = Align.Left, ShownIf = director.IsUnlock },
                    new Image(Icons.Arrow) { OwnSize = new(30, 30), ShownIf = () => director.IsUnlock() && !director.IsFullLevel() },
                    new Text(() => director.GetEffectValue(effect, director.level + 1), Styles.BigEffect)
                        { OwnSize = Value, Align = Align.Left, ShownIf = () => !director.IsFullLevel() },
                ],
            },
        ];
    }
}
