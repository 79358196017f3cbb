namespace Game;

public static partial class Texts
{
    public static Phrase GameName() => "Vesper House";
    public static Phrase Loading() => Say("Prepareloading_Loading");
    public static Phrase TravellingTo() => Say("WorldSwitch_Title");
}
