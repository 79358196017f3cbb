namespace Game;

// Signs over people.
public static partial class Skins
{
    public static readonly Skin Bubble = new(0xFFFFFF, 0xF4EAD5, 0x8C4B32, 42) { Outline = 4, Lip = 3, Shadow = 3 };
}
