namespace Game;

public static partial class Texts
{
    public static Phrase NoRanking() => Say("Ranking_None");
    public static Phrase RankingOpensAfter(int milestones) => Say("Toast_NotUnlockRank", $"{milestones}");
}
