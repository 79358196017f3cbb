namespace Game;

// What is said of the pig and the savings.
public static partial class Texts
{
    public static Phrase PiggyBank() => Say("Piggy_Title");
    public static Phrase PiggyLevel(int level) => Say("Piggy_Level", $"{level}");
    public static Phrase PiggyOpensAt(int diamonds) => Say("Piggy_OpensAt", $"{diamonds}");
    public static Phrase PiggyHolds(int diamonds) => Say("Piggy_Holds", $"{diamonds}");
    public static Phrase PiggyGrows() => Say("Piggy_Grows");
    public static Phrase PiggyIsLargest() => Say("Piggy_Largest");
    public static Phrase PiggyHammer() => Say("Piggy_Hammer");
    public static Phrase WhatHammerDoes(int diamonds) => Say("Piggy_HammerDoes", $"{diamonds}");
    public static Phrase PiggyIsHungry() => Say("Piggy_Hungry");

    public static Phrase FundExplained() => Say("Fund_Explained");
    public static Phrase FundIsOver() => Say("Fund_Over");
    public static Phrase FundForSavers() => Say("Fund_ForSavers");
    public static Phrase FundBrings(int diamonds) => Say("Fund_Brings", $"{diamonds}");
    public static Phrase FundAtOnce(int diamonds) => Say("Fund_AtOnce", $"{diamonds}");
}
