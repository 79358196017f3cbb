namespace Play;

// The nuns and the carts of the fair at work.
public static partial class Gallery
{
    /// <summary>More carts than can be loaded: some wait in line, one for honey.</summary>
    public static void FairStreet(Stage stage)
    {
        const int Carts = 9, Open = 3;
        FairBook.Save();
        PlayerPrefsDictionary.SetInt(ActivitySave.Active_Car, Carts);
        foreach (var goods in Goods.All[Open..]) PlayerPrefsDictionary.SetInt($"Active_{goods.Type}_Sell", 0);
        OpenFair(stage, hour: 9);
        stage.Play(seconds: 30);
        LookAtFair(stage, new(-24, 0, -14), size: 14);
    }
}
