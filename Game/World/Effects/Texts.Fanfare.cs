namespace Game;

public static partial class Texts
{
    public static Phrase IsOpen() => Say("Fanfare_Open");
}
