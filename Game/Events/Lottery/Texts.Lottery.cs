namespace Game;

// What is said at the slot machine.
public static partial class Texts
{
    public static Phrase LotteryTitle() => Say("Lottery_Title");
    public static Phrase LotteryPrizes() => Say("Lottery_Prizes");
    public static Phrase Draw(int stake) => stake > 1 ? Say("Lottery_Draws", $"{stake}") : Say("Lottery_Draw");
    public static Phrase TokensMissing() => Say("Lottery_TokensMissing");
    public static Phrase GoldenTokensStandIn() => Say("Lottery_StandIn");
    public static Phrase NotAgainToday() => Say("Lottery_NotAgainToday");

    // Draws are cheaper for a while.
    public static Phrase HenIsBroody() => Say("Lottery_Broody");
    public static Phrase DrawsAreCheaper() => Say("Lottery_Cheaper");
    public static Phrase ToTheEggs() => Say("Lottery_ToTheEggs");

    /// <summary>How many tokens are still needed.</summary>
    public static Phrase NothingOnCredit() => Say("Lottery_NoCredit", $"{Currency.GetDistanceValue(LotteryMgr.Instance.Missing, LotteryMgr.Jokers):K}");
}
