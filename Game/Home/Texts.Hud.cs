namespace Game;

// The names of the ways into the features.
public static partial class Texts
{
    public static Phrase Shop() => Say("Hud_Shop");
    public static Phrase Directors() => Say("Hud_Directors");
    public static Phrase Collection() => Say("Hud_Collection");
    public static Phrase Map() => Say("Hud_Map");
    public static Phrase Puzzle() => Say("Hud_Puzzle");
    public static Phrase DailyLogin() => Say("Hud_DailyLogin");
    public static Phrase Municipal() => Say("Hud_Municipal");
    public static Phrase Event() => Say("Hud_Event");
    public static Phrase Offers() => Say("Hud_Offers");
    public static Phrase Oktoberfest() => Say("Hud_Oktoberfest");
    public static Phrase Christmas() => Say("Hud_Christmas");
    public static Phrase Friends() => Say("Hud_Friends");
    public static Phrase DoubleIncome() => Say("Hud_DoubleIncome");
    public static Phrase Candles() => Say("Hud_Candles");

    public static Phrase Pass() => Say("Hud_Pass");
    public static Phrase Savings() => Say("Hud_Savings");
    public static Phrase MonthlyCard() => Say("Hud_MonthCard");
    public static Phrase Keys() => Say("Hud_Keys");

    /// <summary>Where the stars in the corner come from.</summary>
    public static Phrase StarTip() => Say("Hud_StarTip");

    /// <summary>What one of the small buttons over the tasks wants to show.</summary>
    public static Phrase Tip(ButtonTips.TipsType type) => Say($"Tip_{type}");

    // Events.
    public static Phrase Skills() => Say("Hud_Skills");
    public static Phrase Lottery() => Say("Hud_Lottery");
    public static Phrase Ranking() => Say("Hud_Ranking");
    public static Phrase Statistics() => Say("Hud_Statistics");
    public static Phrase People() => Say("Hud_People");
    public static Phrase Milestones() => Say("Hud_Milestones");
    public static Phrase Missions() => Say("Hud_Missions");
    public static Phrase Bonus() => Say("Hud_Bonus");
    public static Phrase Progress() => Say("Hud_Progress");
    public static Phrase Raffle() => Say("Hud_Raffle");
    public static Phrase Luck() => Say("Hud_Luck");
    public static Phrase Daytime() => Say("Hud_Daytime");
    public static Phrase Home() => Say("Hud_Home");
}
