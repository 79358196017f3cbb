namespace Game;

// What the buildings of a fair have to say.
public static partial class Texts
{
    public static Phrase StandsStill(string needs, string makes) => Say("Toast_EVENT_NOTENOUGH", needs, makes);
}
