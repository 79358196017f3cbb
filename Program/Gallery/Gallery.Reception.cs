namespace Play;

public static partial class Gallery
{
    /// <summary>The reception with everything that can be bought, and many people.</summary>
    public static void FullReception(Stage stage)
    {
        OpenWorld(stage);
        foreach (int unit in (int[])[BuildUnitId.ReceptionNumsNumber, BuildUnitId.ReceptionLimit, BuildUnitId.ReceptionIncomeDecoration])
            SavedLevels.Set(unit, 12);
        SavedLevels.Set(BuildUnitId.Reception, 5);
        SavedLevels.Set(BuildUnitId.ReceptionIncome, 72);
        SavedLevels.SetEvolutions(BuildUnitId.ReceptionIncome, 4);
        stage.Play(seconds: 5);
        stage.Root.Find<Reception>()!.AdsComeFamily(12);
        stage.Play(seconds: 26);
        CameraManager.Instance.SetCameraPos(new(-28.5f, 0, 8));
        CameraManager.Instance.SetCameraSizeOnValue(15);
        stage.Play(seconds: 0.1f);
    }

    /// <summary>Families who receive their wings.</summary>
    public static void Gifts(Stage stage)
    {
        OpenWorld(stage);
        HandOut(stage);
    }

    /// <summary>In the world of embers the gift is a little scene.</summary>
    public static void EmberGifts(Stage stage)
    {
        Keys.KnowsWorld(Worlds.Bright).Value = true;
        Travel(stage, Worlds.Ember);
        HandOut(stage);
    }

    private static void HandOut(Stage stage)
    {
        stage.Play(seconds: 3);
        var desk = BuildManager.Instance.GetBuild(BuildUnitId.GiftReception)!;
        for (int i = 0; i < 3; i++) desk.InBuilding(CharacterManager.Instance.CreateCivilian(desk.Position - new Vector3(1, 0, 6), cnumber: 3));
        stage.Play(seconds: 13.4f);
        CameraManager.Instance.SetCameraPos(desk.Position);
        CameraManager.Instance.SetCameraSizeOnValue(10);
        stage.Play(seconds: 0.1f);
    }
}
