namespace Play;

public static partial class Gallery
{
    /// <summary>What developers see of the line to the server: here there is none.</summary>
    public static void GameServer(Stage stage)
    {
        BusyHouse(stage);
        stage.Root.Add(new NetCanvas());
        stage.Play(seconds: 1);
        stage.Screen.Arrange();
        stage.Screen.Tap(stage.Screen.Node.Find<FloatingBall>()!.ScreenPoint);
        stage.Play(seconds: 1);
    }

    /// <summary>The ball while nobody asks.</summary>
    public static void GameServerBall(Stage stage)
    {
        BusyHouse(stage);
        stage.Root.Add(new NetCanvas());
        stage.Play(seconds: 1);
    }
}
