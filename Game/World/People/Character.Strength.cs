namespace Game;

// What people are able to do.
public partial class Character
{
    private static readonly Shape Glow = new(mesh =>
    {
        for (int i = 0; i < 8; i++)
            mesh.Box(new(0.42f * MathF.Cos(i * MathF.Tau / 8), 0.02f, 0.42f * MathF.Sin(i * MathF.Tau / 8)), new(0.13f, 0.03f, 0.13f), 0xFFD65C, 0.02f);
    });

    private Model? inspired;

    /// <summary>A nun's strength as a share of what she has when rested.</summary>
    public float StrengthShare => (float)PhysicalStrength / G.dc.gd.baseData.NunPhysicalStrength;

    internal void ChangeStrength(int number)
    {
        PhysicalStrength += number;
        M_NunLife?.InitLife(StrengthShare);
    }

    /// <summary>Shows that an ad makes this person work better, or that it has ended.</summary>
    internal void Inspire(bool isInspired)
    {
        if (isInspired == inspired is { Active: true }) return;
        if (inspired is null) Node.Add(inspired = new Model(Glow));
        inspired.Active = isInspired;
        if (isInspired) ShowEmoji(EmojiType.Flexed);
        else HideEmoji();
    }
}
