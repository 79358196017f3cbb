namespace Game;

// Why nobody goes to work.
public static partial class Texts
{
    public static Phrase NobodyIsFree() => Say("Toast_NO_NUNSIDLE");
    public static Phrase DirectorMustLearn() => Say("Toast_NUNSLIMIT");
}
