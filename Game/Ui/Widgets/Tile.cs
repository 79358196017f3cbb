namespace Game;

/// <summary>A square plate with a picture and, at its foot, a few words: a level, an amount.</summary>
public class Tile : Button
{
    public Tile(Func<Picture?> icon, Func<Phrase>? words = null) : base(Skins.Tile)
    {
        OwnSize = new(98, 98);
        Children =
        [
            new Image(null) { Place = Fill(10, 8, 10, 12), Look = icon, IsGhost = true },
            new Text(words ?? (() => ""), Styles.Badge) { Place = Bottom(-4, 96) },
        ];
    }

    public Tile(Picture icon, Func<Phrase>? words = null) : this(() => icon, words) { }

    /// <summary>What there is of a resource, or what one gets of it.</summary>
    public Tile(ResData resource) : this(Icons.Of(resource.eType), () => Texts.Amount(resource.eType, resource.GetCurrency())) { }
}
