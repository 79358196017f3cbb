namespace Game;

/// <summary>What people hold or wear for a while.</summary>
public enum PropName
{
    None = -1,
    Lantern = 0,
    Pen = 1,
    Candle = 2,
    Spoon = 3,
    Fork = 4,
    Knife = 5,
    ladle = 6,
    Bear = 7,
    Cross = 8,
    Book = 9,
    Gif = 10,
    Cloth = 11,
    AngelHeadRing = 12,
    Wings = 13,
    Barbell = 14,
    Cross2 = 15,
    Cue = 16,
    Grape = 17,
    GrapeBox = 18,
    GrapeSickle = 19,
    Wheat = 20,
    Hammer = 21,
    Cudgel = 22,
    HoneyBox = 23,
    Shovel = 24,
    MixStick = 25,
}
