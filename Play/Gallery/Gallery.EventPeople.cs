namespace Play;

// Who learns something at the fair.
public static partial class Gallery
{
    public static void EventDirectors(Stage stage) => OpenAtFair<EventDirectorPanel>(stage);

    /// <summary>One of them can learn something.</summary>
    public static void EventDirector(Stage stage) => OpenAtFair<EventDirectorUpgardePanel>(stage, panel => panel.Director = EventDirectorMgr.Instance.directors[4]);

    public static void EventSkills(Stage stage) => OpenAtFair<SkillPanel>(stage);

    /// <summary>A panel over the fair at noon of its second day.</summary>
    private static void OpenAtFair<T>(Stage stage, Action<T>? give = null) where T : PanelBase
    {
        ShowEventHome(stage, MadeUp.Day);
        UIManager.Open(give);
        stage.Play(seconds: 2);
    }
}
