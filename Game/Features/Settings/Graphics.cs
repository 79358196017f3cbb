namespace Game;

/// <summary>How finely the game is drawn. Without a choice the game judges the machine by itself.</summary>
public static class Graphics
{
    private static readonly Saved<string> quality = new("Quality", "");

    private static readonly (string Saved, Func<Phrase> Name)[] Choices =
        [("", Texts.GraphicsByItself), ("Fine", Texts.GraphicsFine), ("Plain", Texts.GraphicsPlain)];

    private static int Current => Math.Max(0, Array.FindIndex(Choices, choice => choice.Saved == quality.Value));

    public static Phrase Name() => Choices[Current].Name();

    /// <summary>Goes on to the next choice. A window keeps what it was opened with.</summary>
    public static void Next()
    {
        quality.Value = Choices[ToolUtility.LoopNext(Current, 0, Choices.Length)].Saved;
        ToastManager.Show(Texts.GraphicsLater());
    }
}
