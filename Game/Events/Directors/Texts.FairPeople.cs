namespace Game;

// What is said about the directors of the fair.
public static partial class Texts
{
    public static Phrase StillLearns(Currency experience, Currency needed) => Say("FairPeople_StillLearns", $"{experience:k}", $"{needed:k}");
}
