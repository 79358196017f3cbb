namespace Game;

// What widgets say by themselves.
public static partial class Texts
{
    public static Phrase On() => Say("SettingsUI_ON");
    public static Phrase Off() => Say("SettingsUI_OFF");
    public static Phrase HoldToBuyOn() => Say("LoadingTip_9");
}
