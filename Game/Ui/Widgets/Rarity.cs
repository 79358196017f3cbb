namespace Game;

public enum Rarity
{
    Common,
    Rare,
    Epic,
}

/// <summary>The frame round a card. Its colour tells how rare it is, and so does its outline: a rare one has a star on top, an epic one a crown.</summary>
public class RarityFrame : Button
{
    public RarityFrame(Rarity rarity) : base(Skins.Frame(rarity))
    {
        OwnSize = new(150, 200);
        Children =
        [
            new Image(Skins.Inside(rarity)) { Place = Fill(9, 9, 9, 13), IsGhost = true },
            new Image(rarity == Rarity.Epic ? Icons.Crown : Icons.Star)
            {
                Place = Top(-24, 50, 50),
                IsGhost = true,
                ShownIf = () => rarity > Rarity.Common,
            },
        ];
    }
}

/// <summary>A card with what it gives: a picture, a name and how many of it.</summary>
public sealed class RewardCard : RarityFrame
{
    public RewardCard(Rarity rarity, Func<Picture?> picture, Func<Phrase> name, Func<Phrase> amount) : base(rarity) => Children =
    [
        new Image(null) { Place = Fill(20, 26, 20, 66), Look = picture, IsGhost = true },
        new Text(name, Styles.CardName) { Place = Foot(19, 44, 15), Align = Align.Centre, Wraps = true },
        new Text(amount, Styles.Amount) { Place = BottomRight(-6, -12, 90) },
    ];
}
