namespace Game;

public static partial class Skins
{
    public static readonly Skin Toast = new(new(78, 43, 32, 235), new(58, 29, 21, 235), 0x3A1D15, 26) { Lip = 3, Shadow = 5, HasGloss = false };
}
