namespace Game;

// Some panels show beside them what the player owns.
public sealed partial class GameManager
{
    private static readonly string[] NeedResPanelName =
        [UIName.ShopPanel, UIName.DirectorPanel, UIName.CollectionPanel, UIName.DirectorUpgardePanel, UIName.PurchaseOrderPanel];

    public static bool ChackIsNeedResPanel(string name) => NeedResPanelName.Contains(name);
}
