namespace Game;

public sealed partial class AudioManager
{
    public void ChestShakes() => PlaySfx(Sounds.ChestShakes);

    /// <summary>The epic ones have a melody of their own.</summary>
    public void CardTurned(Rarity rarity) => PlaySfx(rarity == Rarity.Epic ? Sounds.EpicCard : Sounds.CardTurned);
}
