namespace Game;

public static partial class Texts
{
    public static Phrase CallFamily() => Say("Text_Civil");
    public static Phrase Automatic() => Say("Text_Auto");
    public static Phrase TooFewNuns() => Say("Desk_Nuns");
    public static Phrase NunsAreBusy() => Say("Desk_Busy");
    public static Phrase NunsAreAsleep() => Say("Desk_Asleep");
    public static Phrase TooFewBeds() => Say("Desk_Beds");
}
