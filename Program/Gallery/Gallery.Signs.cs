namespace Play;

// What stands and flies over the world for a moment.
public static partial class Gallery
{
    /// <summary>Bars, amounts and badges over the world, a message, and gains on their way.</summary>
    public static void Signs(Stage stage)
    {
        Panel(stage, nameof(MainPanel));
        var signs = SceneCanvas.Instance;
        signs.GetPatientBar().SetBar(0.4f, 1, 10);
        var paused = signs.GetPatientBar();
        paused.Show();
        paused.EventPause(false);
        paused.Position = new(4, 3, 0);
        signs.ShowMoneyText(new(-3, 2, -4), "1.2K", 2, isShowCoin: true);
        signs.ShowActivityMoneyText(new(4, 2, -5), "340", "12", ResourcesType.ActivityCoin1);
        signs.ShowX4Ani(new(-3, 2, -1));
        signs.ShowMunicipalProgress(new(-1, 0, -9), 3);
        ToastManager.ShowIncome("1280/min", "1.46K/min");
        UIEffect.FlyResCenter(ResourcesType.Diamond, 8);
        UIEffect.Instance.ShowClickEffect(new(200, 300));
        UIEffect.Instance.ShowActiveMoneyText(ResourcesType.Coin, new Currency(25));
        stage.Play(seconds: 0.3f);
    }
}
