namespace Game;

// What flies through the air at the end of a show.
public sealed partial class EffectManager
{
    private static readonly Spray[] Confetti = [.. ((Colour[])[Palette.Velvet, Palette.Sun, Palette.Mint, 0x5FB3E0]).Select(colour =>
        new Spray(new Shape(mesh => mesh.Box(Vector3.Zero, new(0.13f, 0.02f, 0.08f), colour, 0.005f)), 14, 2.6f)
        {
            Speed = new(0, 3.4f, 0), Spread = 2.6f, Radius = 1, Gravity = 2.6f,
        })];

    public void GetConfetti(Vector3 pos)
    {
        foreach (var colour in Confetti) Burst(colour, pos);
    }
}
