namespace Game;

public static partial class Texts
{
    public static Phrase Settings() => Say("SettingsUI_Setting_Text");
    public static Phrase Language() => Say("SettingsUI_Language_Text");
    public static Phrase PrivacyPolicy() => Say("SettingsUI_PrivacyPolocy_Text");
    public static Phrase UserTerms() => Say("SettingsUI_UserTerms_Text");
    public static Phrase ContactUs() => Say("SettingsUI_RESULT");
    public static Phrase Community() => Say("SettingsUI_Community");
    public static Phrase Restore() => Say("SettingsUI_Restore");
    public static Phrase Profile() => Say("SettingsUI_Profile");
    public static Phrase Honours() => Say("SettingsUI_Honours");
    public static Phrase Music() => Say("SettingsUI_Music");
    public static Phrase Sound() => Say("SettingsUI_Sound");
    public static Phrase Graphics() => Say("SettingsUI_Graphics");
    public static Phrase GraphicsByItself() => Say("SettingsUI_GraphicsByItself");
    public static Phrase GraphicsFine() => Say("SettingsUI_GraphicsFine");
    public static Phrase GraphicsPlain() => Say("SettingsUI_GraphicsPlain");
    public static Phrase GraphicsLater() => Say("SettingsUI_GraphicsLater");
}
