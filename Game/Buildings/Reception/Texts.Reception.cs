namespace Game;

public static partial class Texts
{
    public static Phrase CallFamily() => Say("Text_Civil");
    public static Phrase Automatic() => Say("Text_Auto");
}
