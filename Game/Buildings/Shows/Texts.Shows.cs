namespace Game;

public static partial class Texts
{
    public static Phrase NextShow(scoped Phrase time) => Say("Text_NextShow", time);
}
