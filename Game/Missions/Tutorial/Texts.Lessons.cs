namespace Game;

public static partial class Texts
{
    public static Phrase SkipLesson() => Say("Guide_Skip");
}
