namespace Game;

public static partial class Texts
{
    public static Phrase NoticeTitle() => Say("Notice_Title");
    public static Phrase NoticeClose() => Say("Notice_Close");
    public static Phrase AlreadyRunning() => Say("Notice_AlreadyRunning");
    public static Phrase PageIsAt(string address) => Say("Notice_PageIsAt", address);
    public static Phrase SavesDamaged() => Say("Notice_SavesDamaged");
    public static Phrase SavesLost() => Say("Notice_SavesLost");
    public static Phrase SavesReplaced() => Say("Notice_SavesReplaced");
    public static Phrase SavesUnwritable() => Say("Notice_SavesUnwritable");
    public static Phrase TableDamaged(string table) => Say("Notice_TableDamaged", table);
}
