namespace Game;

// Signs over people.
public static partial class Skins
{
    public static readonly Skin
        Bubble = new(0xFFFFFF, 0xF4EAD5, Palette.Brown, 42) { Outline = 4, Lip = 3, Shadow = 3 },
        Strength = new(0xFFFFFF, 0xD8D8D8, 0xD8D8D8, 9) { Outline = 0, Lip = 0 }; // white, to be tinted
}
