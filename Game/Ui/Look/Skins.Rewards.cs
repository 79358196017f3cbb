namespace Game;

// What can be won, and what is written on it.
public static partial class Skins
{
    public static readonly Skin
        ChosenTile = new(0xFFF3C4, 0xFFD65C, 0xC47A1A, 22) { Outline = 5, Lip = 4, Shadow = 3 },
        LockedTile = new(0xE6DFD2, 0xCBBFA9, 0x9C8E76, 22),
        TakenTile = new(0xEAF2D2, 0xCFE0A8, 0x9DB56E, 22) { HasGloss = false },
        TimeTag = new(0x6B4030, 0x4E2B20, 0x3A1D15, 17) { Lip = 2, Shadow = 2 },
        RedRibbon = new(0xFF7B6B, 0xD9433B, 0x7E211C, 10) { Outline = 4, Lip = 3, Shadow = 3 },
        GoldRibbon = new(0xFFD65C, 0xF5A623, 0x9A5B0C, 10) { Outline = 4, Lip = 3, Shadow = 3 },
        GreenRibbon = new(0xA4E06A, 0x55A83C, 0x2F6E22, 10) { Outline = 4, Lip = 3, Shadow = 3 },
        SpeechBubble = new(0xFFFFFF, 0xFFF3DA, Palette.Brown, 34) { Outline = 6, Lip = 6, Shadow = 8 },
        Field = new(0xF3E2BE, 0xFFF9EA, 0xB98C45, 18) { Lip = 0, HasGloss = false },
        GiftBag = new(0xF59A86, 0xD9574A, 0x7E211C, 28) { Outline = 5, Lip = 5, Shadow = 4 },
        Way = Skin.Plain(0x6DB84E, 0x6DB84E),
        WayAhead = Skin.Plain(0xDCC79C, 0xDCC79C),
        PassLevel = new(0xFFD65C, 0xF5A623, 0x9A5B0C, 30) { Outline = 5, Lip = 4, Shadow = 3 },
        PassLevelAhead = new(0xE6DFD2, 0xCBBFA9, 0x8A7C66, 30) { Outline = 5, Lip = 4, Shadow = 3 },
        Strike = Skin.Plain(Palette.Red, Palette.Red),
        Caret = Skin.Plain(Palette.Brown, Palette.Brown),
        CardBack = new(0xB5654A, Palette.Brown, Palette.Ink, 22) { Outline = 5, Lip = 5, Shadow = 5 };

    private static readonly Skin[]
        Frames =
        [
            new(0xE3BE86, 0xC08A4E, 0x6E4423, 22) { Outline = 5, Lip = 5, Shadow = 5 },
            new(0x86CDF6, 0x3B8FD0, 0x1E4F7D, 22) { Outline = 5, Lip = 5, Shadow = 5 },
            new(0xC9A3EE, 0x8355BF, 0x45296B, 22) { Outline = 5, Lip = 5, Shadow = 5 },
        ],
        Insides =
        [
            new(0xFFF9EA, 0xF6E3BE, 0x9C6A38, 15) { HasGloss = false },
            new(0xF1FAFF, 0xC3E4F7, 0x2C6EA6, 15) { HasGloss = false },
            new(0xFFF6D8, 0xE5D0F7, 0xF2B93B, 15) { Outline = 4, HasGloss = false },
        ];

    private static readonly Skin[] Tracks = [Skin.Plain(0xF2DDB4, 0xF2DDB4), Skin.Plain(0xCFE6F5, 0xCFE6F5), Skin.Plain(0xE3D3F3, 0xE3D3F3)];

    /// <summary>The column of a pass.</summary>
    public static Skin Track(Rarity rarity) => Tracks[(int)rarity];

    /// <summary>The frame round a card of that rarity.</summary>
    public static Skin Frame(Rarity rarity) => Frames[(int)rarity];

    /// <summary>The plate behind what such a card shows.</summary>
    public static Skin Inside(Rarity rarity) => Insides[(int)rarity];
}
