namespace Game;

// The question whether to leave.
public static partial class Texts
{
    public static Phrase Tips() => Say("Text_Tips");
    public static Phrase Yes() => Say("Text_Yes");
    public static Phrase No() => Say("Text_No");
    public static Phrase LeaveGame() => Say("Return_Content");
    public static Phrase LeaveEvent() => Say("Return_MainScene");
}
