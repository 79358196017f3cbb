namespace Game;

/// <summary>A square plate with a picture and, at its foot, a few words: a level, an amount.</summary>
public class Tile : Button
{
    private const float Narrow = 80;

    public Tile(Func<Picture?> icon, Func<Phrase>? words = null, TextStyle? style = null) : base(Skins.Tile)
    {
        OwnSize = new(98, 98);
        Children =
        [
            Content = new Image(null) { Place = Fill(10, 8, 10, 12), Look = icon, IsGhost = true },
            Words = new Text(words ?? (() => ""), style ?? Styles.Badge) { Place = Foot(-4, margin: 6), Align = Align.Centre },
        ];
    }

    public Tile(Picture icon, Func<Phrase>? words = null, TextStyle? style = null) : this(() => icon, words, style) { }

    /// <summary>What there is of a resource, or what one gets of it.</summary>
    public Tile(ResData resource) : this(Icons.Of(resource.eType), () => Texts.Amount(resource.eType, resource.GetCurrency()), Styles.Amount) =>
        Meaning = () => Texts.NameOf(resource.eType);

    protected Image Content { get; }
    protected Text Words { get; }

    // A large amount would hide what there is so much of.
    protected override void OnFit()
    {
        if (Size.X < Narrow && Words.Style == Styles.Amount) Words.Style = Styles.SmallAmount;
    }
}
