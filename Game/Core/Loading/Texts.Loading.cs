namespace Game;

public static partial class Texts
{
    public static Phrase GameName() => "Vesper House";
    public static Phrase Loading() => Say("Prepareloading_Loading");
    public static Phrase TravellingTo() => Say("WorldSwitch_Title");

    /// <summary>What a world is called.</summary>
    public static Phrase WorldName(int worldId) => Of((worldId < GameManager.FirstEventWorld
        ? G.dc.gd.worldConfigs.FirstOrDefault(world => world.id == worldId)?.titleText
        : G.dc.gd.GetEventSceneLoading(worldId)?.worldName) ?? "-1");
}
