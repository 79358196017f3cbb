namespace Game;

// What people are able to do.
public partial class Character
{
    private Halo? inspired;

    /// <summary>A nun's strength as a share of what she has when rested.</summary>
    public float StrengthShare => (float)PhysicalStrength / CharacterManager.GetFullStrength(Type);

    internal void ChangeStrength(int number)
    {
        PhysicalStrength += number;
        M_NunLife?.InitLife(StrengthShare);
    }

    /// <summary>Shows that an ad makes this person work better, or that it has ended.</summary>
    internal void Inspire(bool isInspired)
    {
        if (isInspired == inspired is { Active: true }) return;
        if (inspired is null) Node.Add(inspired = IsNun ? EffectManager.Instance.CreateInspireBuff2() : EffectManager.Instance.CreateInspireBuff());
        inspired.Active = isInspired;
        if (isInspired) ShowEmoji(EmojiType.Flexed);
        else HideEmoji();
    }
}
