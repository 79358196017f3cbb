namespace Play;

public static partial class Gallery
{
    /// <summary>What a player is told when nothing can be saved.</summary>
    public static void Notice(Stage stage)
    {
        Room(stage);
        stage.Screen.Node.Add(new Notice(Texts.SavesUnwritable));
        stage.Frame(1 / 60f);
    }
}
