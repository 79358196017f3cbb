namespace Game;

// The plates on which things are bought.
public static partial class Skins
{
    public static readonly Skin
        ChosenTile = new(0xFFF3C4, 0xFFD65C, 0xC47A1A, 22) { Outline = 5, Lip = 4, Shadow = 3 },
        LockedTile = new(0xE6DFD2, 0xCBBFA9, 0x9C8E76, 22);
}
