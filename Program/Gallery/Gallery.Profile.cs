namespace Play;

// Who the player is to others, and what he has won.
public static partial class Gallery
{
    /// <summary>All heads and all trophies.</summary>
    [Wide]
    public static void Faces(Stage stage) => LayOut(stage, Layout.Column(gap: 30, padding: 50),
    [
        new Widget
        {
            Layout = Layout.Grid(columns: 5, gap: 20),
            Children = [.. Enumerable.Range(1, HeadIcons.Count).Select(head => Framed(HeadIcons.Of(head), Skins.Portrait, new(250, 250)))],
        },
        new Widget { Layout = Layout.Row(gap: 20), Children = [.. Trophy.Fair.Select(trophy => Framed(trophy.Icon, Skins.Tile, new(260, 300)))] },
    ]);

    /// <summary>Two trophies of the fair are still missing.</summary>
    public static void HonourWalls(Stage stage) => OpenProfile<HonorWallPanel>(stage, (3, 2), (4, 1), (5, 3));

    /// <summary>Two trophies light up that have just been won.</summary>
    public static void TrophyLights(Stage stage)
    {
        WinTrophies(stage, (2, 1), (3, 1), (5, 3));
        Open<HonorWallPanel>(stage, static wall => wall.Won = [2, 3], seconds: 1.2f);
    }

    /// <summary>The silver hen has just landed.</summary>
    public static void TrophyLands(Stage stage)
    {
        TrophyLights(stage);
        stage.Play(seconds: 1.6f);
    }

    /// <summary>Two of three places on the shelf are taken.</summary>
    public static void PlayerCard(Stage stage)
    {
        stage.Saves.Set("user_honor_setting", "1|3");
        OpenProfile<BusinessCardPanel>(stage, (1, 1), (2, 1), (3, 1), (4, 1), (5, 1));
    }

    /// <summary>The third is being chosen.</summary>
    public static void PlayerCardOpen(Stage stage)
    {
        PlayerCard(stage);
        stage.Screen.Tap(stage.Screen.Node.FindAll<Image>().Last(image => image.Picture == Icons.Plus && image.IsSeen).ScreenPoint);
        stage.Play(seconds: 1);
    }

    /// <summary>The first new name is free.</summary>
    public static void PlayerFace(Stage stage) => OpenProfile<UserInfoPanel>(stage);

    /// <summary>Every further one costs something, a new face does not.</summary>
    public static void PlayerFaceLater(Stage stage)
    {
        stage.Saves.Set("use_free_change_name", 1);
        OpenProfile<UserInfoPanel>(stage);
    }

    private static void OpenProfile<T>(Stage stage, params (int Honour, int Times)[] won) where T : PanelBase
    {
        WinTrophies(stage, won);
        Open<T>(stage);
    }

    private static void WinTrophies(Stage stage, params (int Honour, int Times)[] won)
    {
        BusyHouse(stage);
        foreach (var (honour, times) in won) stage.Saves.Set($"honor_unlock_{honour}", times);
        stage.Saves.Set("brix_user_id", "4711-0815");
        UserInfoManager.Instance.SetNewUserName("Sister Berta");
        UserInfoManager.Instance.SetNewUserHead(3);
    }
}
