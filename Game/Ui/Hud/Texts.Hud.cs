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
    public static Phrase Orders() => Say("Hud_Orders");
    public static Phrase Event() => Say("Hud_Event");
    public static Phrase Offers() => Say("Hud_Offers");
    public static Phrase Welcome() => Say("Hud_Welcome");
    public static Phrase Oktoberfest() => Say("Hud_Oktoberfest");
    public static Phrase Christmas() => Say("Hud_Christmas");
    public static Phrase Friends() => Say("Hud_Friends");
    public static Phrase CallVisitors() => Say("Hud_CallVisitors");
    public static Phrase DoubleIncome() => Say("Hud_DoubleIncome");
    public static Phrase Candles() => Say("Hud_Candles");
}
