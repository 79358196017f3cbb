namespace Game;

// What is said at the merge events of the year.
public static partial class Texts
{
    public static Phrase MeetAutumn() => Say("Meet_Autumn");
    public static Phrase MeetChristmas() => Say("Meet_Christmas");

    public static Phrase AutumnFestival() => Say("Oktoberfset_Title");
    public static Phrase ChristmasAtHome() => Say("Christmas_Title");
    public static Phrase MugsServed() => Say("Oktoberfset_HaveBeer");
    public static Phrase GiftsPacked() => Say("Christmas_HaveBeer");
    public static Phrase MugsBringRewards() => Say("Oktoberfset_RuleDeliver");
    public static Phrase GiftsBringRewards() => Say("Christmas_RuleDeliver");
    public static Phrase ToAutumnStall() => Say("Oktoberfset_CPBtnText");
    public static Phrase ToChristmasStall() => Say("Christmas_CPBtnText");
    public static Phrase NoEarsLeft() => Say("Oktoberfset_SupplementTitle");
    public static Phrase NoBiscuitsLeft() => Say("Christmas_SupplementTitle");

    public static Phrase MergeRewards() => Say("Oktoberfset_ProgressBtnText");
    public static Phrase ThenChests() => Say("Oktoberfset_RepeatReward");
    public static Phrase ChestsBeginAt(int deliveries) => Say("Oktoberfset_UnlockStar", $"{deliveries}");
    public static Phrase InSupplyChest() => Say("Oktoberfset_ChestTipsDes");

    public static Phrase LarderIsFull() => Say("Oktoberfset_FullTips");
    public static Phrase BoardIsFull() => Say("Merge_BoardFull");
    public static Phrase NeighboursHelp() => Say("Merge_Neighbours");
    public static Phrase JustPressIt() => Say("Toast_CompositeMax");
    public static Phrase MoreForFilm() => Say("Oktoberfset_AdsBonusTitle");
    public static Phrase FilmMakesMore() => Say("Merge_FilmMakesMore");
    public static Phrase PacksTitle() => Say("Merge_PacksTitle");
    public static Phrase PacksLast() => Say("Merge_PacksLast");

    public static Phrase AddOne() => Say("Merge_LessonAdd");
    public static Phrase JoinTwo() => Say("Merge_LessonJoin");
    public static Phrase HowToPlay() => Say("Merge_HowToPlay");
    public static Phrase JoinLikes() => Say("Merge_RuleJoin");
    public static Phrase JoinFinds() => Say("Merge_RuleFind");
    public static Phrase TakeFinished() => Say("Merge_RuleTake");

    /// <summary>What a pack does: "+50 % room".</summary>
    public static Phrase EffectOf(CP_PackData pack) => Say(pack.ProductDes, $"{100 * pack.ProductValue:0}");
}
