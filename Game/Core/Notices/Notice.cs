namespace Game;

/// <summary>Something the player has to know before going on. It lies over everything until it is closed.</summary>
public sealed class Notice : Image
{
    public Notice(Func<Phrase> words, Action? closed = null) : base(Skins.Shade)
    {
        Node.Survives = true;
        Place = Fill(-4);
        Children =
        [
            new Card(Texts.NoticeTitle)
            {
                Children =
                [
                    new Text(words, Styles.Heading) { Place = Wide(), Wraps = true },
                    new GreenButton(Texts.NoticeClose, (Action)Destroy + closed) { OwnSize = new(220, 80) },
                ],
            },
        ];
    }

    /// <summary>Tells the player what keeps the game from being saved safely, if anything does.</summary>
    public static void TellTrouble(Saves saves)
    {
        if (saves.Trouble == SavesTrouble.Damaged) Stage.Current.Screen.Node.Add(new Notice(Texts.SavesDamaged));
        if (saves.Trouble == SavesTrouble.Unwritable) Stage.Current.Screen.Node.Add(new Notice(Texts.SavesUnwritable));
    }

    // The first loading screen puts itself in front, and so does this.
    protected override void OnLateUpdate() => Node.ToFront();
}
