namespace Game;

/// <summary>Goods on a plate of their colour, and at its foot how many.</summary>
public sealed class GoodsTile : Tile
{
    private const float Small = 90;

    public GoodsTile(Goods goods, float side, Func<Phrase>? words = null) : base(goods.Icon, words, side <= Small ? Styles.Badge : Styles.Amount)
    {
        OwnSize = new(side, side);
        IsGhost = true;
        Look = () => goods.Plate;
        if (side <= Small) Words.Place = Foot(-4, margin: -8); // stocks are long numbers, and stand out a little
    }
}
