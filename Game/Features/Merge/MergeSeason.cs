namespace Game;

/// <summary>How a merge event looks and what is said there: the stall it is played on, the guests behind it, and what is earned there.</summary>
/// <param name="Chain">What everything is about, from what comes by itself to what is delivered.</param>
/// <param name="Sky">Behind the guests.</param>
/// <param name="Board">The counter.</param>
/// <param name="Cells">Its squares by turns, like a checked cloth.</param>
public sealed record MergeSeason(MergeItem[] Chain, Skin Sky, Skin Board, Skin[] Cells, Icon[] Awning, Colour Cloth, CharacterType[] Guests, Shape Runner)
{
    public static readonly MergeSeason
        Autumn = new(MergeItems.Beer, Skin.Plain(0xFFF0C4, 0xF7BE66), new(0xD79A5C, 0xA96C3A, 0x6E4423, 28) { Outline = 5, Lip = 7, Shadow = 6 },
            [new(0xFFF9EA, 0xF6E7C6, 0xC08A4E, 18) { HasGloss = false }, new(0xFFE7D2, 0xF8D3B4, 0xC08A4E, 18) { HasGloss = false }],
            [Icons.Awning("#e2483c", "#b9332b"), Icons.Awning("#fff6e2", "#e9d3a8")], 0xE2483C,
            [CharacterType.Farmer, CharacterType.Nun, CharacterType.Winemaker, CharacterType.Nun, CharacterType.CanteenCooker], MergeRunners.Handcart)
        {
            Finds = MergeItems.Pumpkin[^1].Icon,
            Title = Texts.AutumnFestival,
            Served = Texts.MugsServed,
            ToStall = Texts.ToAutumnStall,
            Empty = Texts.NoEarsLeft,
            Purpose = Texts.MugsBringRewards,
        },
        Christmas = new(MergeItems.Gifts, Skin.Plain(0x2E3A66, 0x6E8FCB), new(0x5E9F78, 0x2F7350, 0x1D4A34, 28) { Outline = 5, Lip = 7, Shadow = 6 },
            [new(0xFFFFFF, 0xE6F1F8, 0x8FB5CC, 18) { HasGloss = false }, new(0xDDEFF8, 0xC3DFEE, 0x8FB5CC, 18) { HasGloss = false }],
            [Icons.SnowyAwning("#2f8f5b", "#1f6b42"), Icons.SnowyAwning("#e2483c", "#b9332b")], 0x2F8F5B,
            [CharacterType.Civilian, CharacterType.Nun, CharacterType.Nun, CharacterType.Nun, CharacterType.Civilian], MergeRunners.Sledge)
        {
            Finds = MergeItems.Lights[^1].Icon,
            Title = Texts.ChristmasAtHome,
            Served = Texts.GiftsPacked,
            ToStall = Texts.ToChristmasStall,
            Empty = Texts.NoBiscuitsLeft,
            Purpose = Texts.GiftsBringRewards,
        };

    public required Func<Phrase> Title { get; init; }

    /// <summary>What is counted there, and what that is good for.</summary>
    public required Func<Phrase> Served { get; init; }

    /// <inheritdoc cref="Served"/>
    public required Func<Phrase> Purpose { get; init; }

    /// <summary>Leads back to the stall.</summary>
    public required Func<Phrase> ToStall { get; init; }

    /// <summary>Said when no supplies are left.</summary>
    public required Func<Phrase> Empty { get; init; }

    /// <summary>What comes by itself.</summary>
    public MergeItem First => Chain[0];

    /// <summary>Who brings it.</summary>
    public Picture Carrier => field ??= new Likeness(Runner) { Yaw = -14, Pitch = 10 };

    /// <summary>One of the things that turn up beside it.</summary>
    public required Picture Finds { get; init; }

    /// <summary>What is delivered.</summary>
    public MergeItem Last => Chain[^1];

    /// <summary>The picture of a helper. Helpers bring more at once, or have room for more.</summary>
    public Picture PictureOf(MergePack pack) => pack.Row.ProductType == CP_ProductType.WheatAcquisitionSpeed ? Carrier : Chain[2].Icon;

    /// <summary>Builds what is seen there beside the game, so that the first look at the stall holds nothing up.</summary>
    public void Preload() => Task.Run(() =>
    {
        foreach (var shape in (Shape[])[Runner, .. Chain.Select(static item => item.Shape)]) _ = shape.Mesh;
    });
}
