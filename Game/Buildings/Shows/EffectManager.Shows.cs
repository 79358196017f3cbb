namespace Game;

// What flies through the air at the end of a show.
public sealed partial class EffectManager
{
    private static readonly Spray[] Confetti = [.. ((Colour[])[Palette.Velvet, Palette.Sun, Palette.Mint, 0x5FB3E0]).Select(colour =>
        new Spray(new Shape(mesh => mesh.Box(Vector3.Zero, new(0.13f, 0.02f, 0.08f), colour, 0.005f)), 14, 2.6f)
        {
            Speed = new(0, 3.4f, 0), Spread = 2.6f, Radius = 1, Gravity = 2.6f,
        })];

    private static readonly Spray[] Notes = [.. ((Colour[])[Palette.Spotlight, Palette.Neon, 0x8FD8F5]).Select(colour => new Spray(new Shape(mesh =>
    {
        mesh.Ball(Vector3.Zero, 0.09f, colour, 0.8f, 8);
        mesh.Box(new(0.07f, 0, 0), new(0.03f, 0.34f, 0.03f), colour, 0.01f);
        mesh.Box(new(0.13f, 0.27f, 0), new(0.14f, 0.07f, 0.03f), colour, 0.02f);
    }), 1, 2.4f) { Speed = new(0, 0.9f, 0), Spread = 0.3f, Radius = 0.15f, FirstSize = 0.6f, LastSize = 1.3f })];

    /// <summary>Lets a note rise from somebody who plays. Notes come in several colours.</summary>
    public void GetNote(Vector3 pos, int colour) => Burst(Notes[colour % Notes.Length], pos);

    public void GetConfetti(Vector3 pos)
    {
        foreach (var colour in Confetti) Burst(colour, pos);
    }
}
