namespace Game;

public enum Rarity
{
    Common,
    Rare,
    Epic,
}

/// <summary>What a card looks like: its frame, what lies behind its picture, and a mark on top.</summary>
public sealed record CardLook(Skin Frame, Skin Inside, Picture? Mark)
{
    /// <summary>How many small ones stand above its name.</summary>
    public int Stars { get; init; }

    /// <summary>The colour of the frame tells how rare something is, and so does its outline: a rare one has a star on top, an epic one a crown.</summary>
    public static CardLook Of(Rarity rarity) => new(Skins.Frame(rarity), Skins.Inside(rarity), rarity switch
    {
        Rarity.Epic => Icons.Crown,
        Rarity.Rare => Icons.Star,
        _ => null,
    });
}

/// <summary>The frame round a card.</summary>
public class CardFrame : Button
{
    public CardFrame(CardLook look) : base(look.Frame)
    {
        OwnSize = new(150, 200);
        Children =
        [
            new Image(look.Inside) { Place = Fill(9, 9, 9, 13), IsGhost = true },
            new Image(look.Mark) { Place = Top(-24, 50, 50), IsGhost = true },
        ];
    }
}

/// <summary>The frame of something that is more or less rare.</summary>
public sealed class RarityFrame(Rarity rarity) : CardFrame(CardLook.Of(rarity));

/// <summary>The stars of a card, side by side above its name.</summary>
public sealed class CardStars : Widget
{
    private const float Side = 26;

    public CardStars(int count)
    {
        Place = Bottom(58);
        Layout = Row(gap: -3);
        IsGhost = true;
        Children = [.. Enumerable.Range(0, count).Select(static _ => new Image(Icons.Star) { OwnSize = new(Side, Side) })];
    }
}

/// <summary>A card with what it gives: a picture, a name and how many of it.</summary>
public sealed class RewardCard : CardFrame
{
    public RewardCard(CardLook look, Func<Picture?> picture, Func<Phrase> name, Func<Phrase> amount) : base(look) => Children =
    [
        new Image(null) { Place = Fill(20, 26, 20, 66), Look = picture, IsGhost = true },
        new CardStars(look.Stars),
        new Text(name, Styles.CardName) { Place = Foot(19, 44, 15), Align = Align.Centre, Wraps = true },
        new Text(amount, Styles.Amount) { Place = BottomRight(-6, -12, 90) },
    ];

    public RewardCard(Rarity rarity, Func<Picture?> picture, Func<Phrase> name, Func<Phrase> amount) : this(CardLook.Of(rarity), picture, name, amount) { }
}
