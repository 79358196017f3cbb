namespace Play;

// Those who manage the buildings.
public static partial class Gallery
{
    /// <summary>Some have come far, some can rise, and some are still to be found.</summary>
    public static void Directors(Stage stage)
    {
        Employ(stage);
        Open<DirectorPanel>(stage);
    }

    /// <summary>The directors of one building, on the back of its sheet.</summary>
    public static void BuildingLeaders(Stage stage)
    {
        Employ(stage);
        GameManager.Instance.mainUI?.UnlockMainUI("ManageBtn");
        UpgradeManager.Instance.ShowUIFormUnitId(BuildUnitId.CanteenCookIncome);
        UIManager.Get<UpgradePanel>().ShowsLeaders = true;
        stage.Play(seconds: 1);
    }

    /// <summary>One of them can rise.</summary>
    public static void DirectorLevelUp(Stage stage) => Meet(stage, DirectorIds.Emil);

    /// <summary>One of them has just been hired, and shows what he thinks of it.</summary>
    public static void DirectorHired(Stage stage)
    {
        Meet(stage, DirectorIds.Anselm);
        DirectorManager.Instance.DirectorUpgrade(DirectorIds.Anselm);
        stage.Play(seconds: 0.9f);
    }

    /// <summary>Hired directors stroll through their buildings.</summary>
    [Wide]
    public static void DirectorRounds(Stage stage)
    {
        BuyEverything(stage);
        foreach (var who in DirectorLooks.All) DirectorManager.Instance.DirectorUpgradeFree(who.Id);
        stage.Play(seconds: 30);
        LookFromAfar(stage);
    }

    private static void Meet(Stage stage, int director)
    {
        Employ(stage);
        Open<DirectorUpgardePanel>(stage, panel => panel.Director = DirectorManager.Instance.GetDiretor(director));
    }

    private static void Employ(Stage stage)
    {
        House(stage);
        var manager = DirectorManager.Instance;
        Wallet.Add(ResourcesType.Coin, new Currency(500), "Gallery");
        for (int i = 1; i <= 19; i++)
            if (manager.GetDiretor(i) is not null) manager.AddDirectorCards(i, 20 - 3 * i % 17);
        foreach (int id in (int[])[1, 1, 1, 2, 5, 5]) manager.DirectorUpgrade(id);
    }
}
