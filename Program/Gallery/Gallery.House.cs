namespace Play;

// The home screen of a house that has everything.
public static partial class Gallery
{
    public static void BusyHouse(Stage stage) => ShowHouse(stage);

    /// <summary>The keys have been taken out.</summary>
    public static void HouseKeys(Stage stage)
    {
        ShowHouse(stage);
        Open<KeysPanel>(stage);
    }

    /// <summary>The house in a wide window.</summary>
    [Wide]
    public static void WideHouse(Stage stage) => ShowHouse(stage);

    private static void ShowHouse(Stage stage)
    {
        BuyEverything(stage);
        Wallet.Add(ResourcesType.Diamond, new Currency(1240), "Gallery");
        while (StarLevelManager.Instance.GetStarLevel() < 24) Wallet.Add(ResourcesType.StarEXP, new Currency(25), "Gallery");
        StarLevelManager.Instance.Claim(1);
        if (GameManager.Instance.mainUI is { } home)
            foreach (var button in home.Node.FindAll<HudButton>().ToArray()) button.Unlock();
        (int Count, RedDotTag Tag)[] waiting = [(1, RedDotTag.DailyLoginShowButtonRedDot), (3, RedDotTag.BattlePassRewardTips), (2, RedDotTag.DirectorUpgrade),
            (1, RedDotTag.ShopRedDot)];
        foreach (var (count, tag) in waiting) RedDotMgr.Instance.AddRedDotCallBack(tag, () => count);
        stage.Play(seconds: 70);
        while (UIWindown.Instance.HaveUI()) // whatever so many stars have brought
        {
            UIWindown.Instance.HideCurUI();
            stage.Play(seconds: 1);
        }
    }
}
