namespace Game;

// What the panels of the fair say themselves. Names of houses, goods and people are in the tables.
public static partial class Texts
{
    public static Phrase AtWork() => Say("Fair_AtWork");
    public static Phrase WithoutWork() => Say("Fair_WithoutWork");
    public static Phrase GetUpAt(float hour) => Say("Fair_GetUpAt", GameTimeCtrl.GetTime(hour));
    public static Phrase GoToBedAt(float hour) => Say("Fair_GoToBedAt", GameTimeCtrl.GetTime(hour));

    public static Phrase Made() => Say("Fair_Made");
    public static Phrase Used() => Say("Fair_Used");
    public static Phrase Sold() => Say("Fair_Sold");
    public static Phrase AMinute() => Say("Text_Minu");
    public static Phrase EachMinute(Currency amount) => $"+{amount:k}{Of("Text_Minu")}";

    public static Phrase Build() => Say("Fair_Build");
    public static Phrase Enlarge() => Say("Fair_Enlarge");
    public static Phrase BarnIsFull() => Say("Fair_BarnIsFull");
    public static Phrase CartsAreMissing() => Say("Fair_CartsAreMissing");
    public static Phrase Storehouse() => Say("Fair_Storehouse");
    public static Phrase Carts(int count, int most) => Say("Fair_Carts", $"{count}", $"{most}");
    public static Phrase ForSale() => Say("Fair_ForSale");
    public static Phrase OneMore() => Say("Fair_OneMore");

    public static Phrase TheyLearnByWorking() => Say("Fair_TheyLearnByWorking");
    public static Phrase HisHouseMakes() => Say("Fair_HisHouseMakes");
    public static Phrase OneMorePlaceAt(int level) => Say("Fair_OneMorePlaceAt", $"{level}");
    public static Phrase Teach() => Say("Fair_Teach");
    public static Phrase BooksTeachEverybody() => Say("Fair_BooksTeachEverybody");
    public static Phrase SkillDoes(string words, float times) => Say(words, $"{times}");
    public static Phrase TasksPayMore(int percent) => Say("Fair_TasksPayMore", $"{percent}");

    public static Phrase FairInvites() => Say("Fair_Invites");
    public static Phrase StillOpen() => Say("Fair_StillOpen");
    public static Phrase OpensSoon() => Say("Fair_OpensSoon");
    public static Phrase FirstPrize() => Say("Fair_FirstPrize");
    public static Phrase ToTheFair() => Say("Fair_Enter");
    public static Phrase FairIsOver() => Say("Fair_IsOver");
    public static Phrase YourPlace(int rank) => Say("Fair_YourPlace", $"{rank}");
    public static Phrase AlsoWon() => Say("Fair_AlsoWon");
    public static Phrase TakeEverything() => Say("Fair_TakeEverything");
    public static Phrase RewardsWaitAtHome() => Say("Fair_RewardsWaitAtHome");
    public static Phrase HomeIn(int seconds) => Say("Fair_HomeIn", $"{seconds}");
    public static Phrase FairWentOn() => Say("Fair_WentOn");
    public static Phrase FairEarnsLess() => Say("Fair_EarnsLess");
    public static Phrase TakingsAreCounted() => Say("Fair_TakingsAreCounted");
    public static Phrase NobodyAnswers() => Say("Fair_NobodyAnswers");
    public static Phrase AskAgain() => Say("Fair_AskAgain");
    public static Phrase EarnedAtTheFair() => Say("Fair_Earned");
}
