namespace Game;

/// <summary>Short messages to the player.</summary>
public static class ToastManager
{
    public const float UsualSeconds = 1;

    /// <summary>Shows a text for some seconds, or for longer if it takes longer to read, with the icon of a resource where one is given.</summary>
    public static void Show(Phrase text, float duration = UsualSeconds, ResourcesType resourcesType = ResourcesType.None, int pid = -1) =>
        Toast.Instance.ShowToast(text.ToString(), duration, resourcesType, pid);

    /// <summary>Shows what an upgrade has done to an income.</summary>
    public static void ShowIncome(string text1, string text2, float duration = UsualSeconds) => Toast.Instance.ShowToastIncome(text1, text2, duration);

    /// <summary>Tells of what there is not enough.</summary>
    public static void ShowNoEnoughtToast(ResourcesType type, int themeId = -1) => Show(Texts.NotEnough(type), UsualSeconds, type, themeId);
}
