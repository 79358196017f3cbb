namespace Game;

public static partial class Texts
{
    public static Phrase Repairs() => Say("Text_RepairPanel_TopName");
    public static Phrase NeedsRepair(string building) => Say("Text_RepairPanel_Renovate", building);
    public static Phrase Repair() => Say("RepairPanel_Single");
    public static Phrase DoubleReward() => Say("RepairPanel_Double");
}
