namespace Game;

// What happens before the features of a world start.
public sealed partial class GameManager
{
    private void LoadData()
    {
        if (StartsWorld)
        {
            SDKManager.Instance.Init();
            GameTimeManager.Instance.ClearAllAction();
            Listen(GameTimeManager.DailyRefreshAction, AdsCtrl.DailyRefresh);
        }
        if (AbData.GetABValue(AbData.handbook) == 0) CollectionManager.Instance.dataPath = AbData.Variant + "collection_data";
        G.dc.Load(WorldId);
        AdsData.Instance.InitData();
        GetStarRelationData();
        isLoadDataComplete = true;
    }

    private void EnterWorld()
    {
        CameraManager.Instance.Init();
        mainUI = Kind.Screen;
        UIManager.Instance.ShowHome(mainUI);
        Run(Kind.Start(this));
        Node.Add(new Celebrations());
        _ = PointerHint.Instance; // from now on pictures say what they are
        Node.Add(Kind.MakeHelpers().Select(helper => helper.Node));
        Node.Add(new UserInput());
        Node.Add(new WorldSound());
        Node.Add(new BackKey());
        MainUIDataInit();
        Keys.NowWorld.Value = WorldId;
    }
}
