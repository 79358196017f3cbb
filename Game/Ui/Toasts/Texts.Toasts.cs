namespace Game;

// What the player has not enough of.
public static partial class Texts
{
    public static Phrase NotEnough(ResourcesType type) => type switch
    {
        ResourcesType.Ticket => "", // its icon says it all
        ResourcesType.Diamond => Say("Toast_NO_DIAMOND"),
        ResourcesType.Coin => Say("Toast_NO_COIN"),
        ResourcesType.Star => Say("Toast_NO_STAR"),
        ResourcesType.NormalRoulette => Say("Toast_NO_NORMALROULETTE"),
        ResourcesType.ActivityDirectorExp => Say("Toast_NO_DIRECTOREXP"),
        ResourcesType.ThemedGachaCoin => Say("Toast_NO_THEMEDGACHACOIN"),
        ResourcesType.SkillBook => Say("Toast_NO_SKILLBOOK"),
        ResourcesType.PuzzleExchangePiece => Say("Toast_NO_PUZZLEEXCHANGEPIECE"),
        _ => Say("Toast_NO_MONEY"),
    };
}
