namespace Game;

// What the sheet of a building says itself.
public static partial class Texts
{
    public static Phrase SoldForEach(Currency price) => Say("FairSheet_SoldForEach", $"{price:k}");
    public static Phrase EachNunMakes(Phrase amount) => Say("FairSheet_EachNunMakes", amount);
    public static Phrase BatchTakes(Phrase seconds) => Say("FairSheet_BatchTakes", seconds);
    public static Phrase HasBeds(Phrase count) => Say("FairSheet_HasBeds", count);
    public static Phrase RoomFor(int nuns) => Say("FairSheet_RoomFor", $"{nuns}");
    public static Phrase WaitsForLevel(int level) => Say("FairSheet_WaitsForLevel", $"{level}");
    public static Phrase BuildFirst(string house) => Say("FairSheet_BuildFirst", house);
    public static Phrase WhatACartBrings() => Say("FairSheet_WhatACartBrings");
    public static Phrase BarnIsMissing() => Say("FairSheet_BarnIsMissing");
    public static Phrase NobodyMakesThis() => Say("FairSheet_NobodyMakesThis");
}
