namespace Game;

// What leads out of the game, or asks how it is.
public static partial class Texts
{
    public static Phrase RatingTitle() => Say("Evaluate_Title");
    public static Phrase RatingQuestion() => Say("Evaluate_Tips");
    public static Phrase NotNow() => Say("Evaluate_NotNow");
    public static Phrase GiveStars() => Say("Evaluate_Confirm");
    public static Phrase ThanksForStars() => Say("Evaluate_Thanks");

    public static Phrase FriendsTitle() => Say("FBJoinPenel_Title");
    public static Phrase FriendsExplained() => Say("FBJoinPenel_Des");
    public static Phrase OpenPage() => Say("FBJoinPenel_Social");
}
