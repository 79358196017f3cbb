namespace Game;

// Clean linen and rosy cheeks.
public static partial class Palette
{
    public static readonly Colour Rose = 0xE2808E, Linen = 0xFDF8F2;
}
