namespace Play;

public static partial class Gallery
{
    /// <summary>The HUD of a player who has come far, in a game that has every feature.</summary>
    private static void Hud(string name)
    {
        G.dc.AddItem(G.MONEY, new Currency(12350));
        G.dc.AddItem(G.DIAMOND, new Currency(240));
        G.dc.AddItem(G.COIN, new Currency(86));
        ShowHome((MainUI)UIManager.Instance.GetPanel(name)!);
    }

    /// <summary>A HUD with a way into everything.</summary>
    private static void ShowHome(MainUI hud)
    {
        GameManager.Instance.mainUI = hud;
        UIManager.Instance.ShowHome(hud);
        hud.Init();
        foreach (var tag in hud.Node.FindAll<MainUITag>().ToArray()) tag.Unlock();
    }
}
