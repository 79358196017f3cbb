namespace Game;

public static partial class Texts
{
    public static Phrase Worlds() => Say("MapPanelNewMap");
    public static Phrase YouAreHere() => Say("YouAreHere");
    public static Phrase NeedStarLevel(int level) => Say("MapPanel_needStarTip", $"{level}");
    public static Phrase NewWorld() => Say("WolrdTipNewMap");
    public static Phrase NotEnoughStars() => Say("NotEnoughStarsPanel_Title");
    public static Phrase StarsElsewhere() => Say("NotEnoughStarsPanel_Des");
    public static Phrase Travel() => Say("Button_Travel");
    public static Phrase Later() => Say("Button_Later");

    /// <summary>What a world is called.</summary>
    public static Phrase WorldName(int worldId) =>
        Of(Array.Find(G.dc.gd.worldConfigs, world => world.id == worldId)?.titleText ?? G.dc.gd.GetEventSceneLoading(worldId)?.worldName ?? "-1");
}
