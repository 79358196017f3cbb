namespace Game;

/// <summary>The one place where short messages appear: above everything, clear of the counters and of titles. A new message replaces the last.</summary>
public sealed class Toast : SingleInstance<Toast>
{
    private const float fadeDuration = 0.2f, LettersASecond = 14, Widest = 710, CountersEnd = 710;

    private readonly Image plate, icon, arrow;
    private readonly Text first, second;

    public Toast() => Children =
    [
        plate = new Image(Skins.Toast)
        {
            Layout = Row(gap: 12, padding: new(30, 10, 30, 14)),
            IsGhost = true,
            Active = false,
            Children =
            [
                icon = new Image(null) { OwnSize = new(36, 36) },
                first = new Text("", Styles.Toast),
                arrow = new Image(Icons.Up) { OwnSize = new(30, 30) },
                second = new Text("", Styles.ToastGain),
            ],
        },
    ];

    protected override Node Home => UIWindown.Instance;

    public Wait ShowToast(string text, float duration, ResourcesType resourcesType, int pid)
    {
        var key = resourcesType == ResourcesType.PuzzleExchangePiece ? $"{resourcesType}{pid}" : resourcesType.ToString();
        bool hasIcon = resourcesType != ResourcesType.None && IconTable.Instance.Config.IsHasIcon(resourcesType.ToString());
        return Show(text, "", hasIcon ? IconTable.Instance.Find(key) : null, duration);
    }

    public void ShowToastIncome(string text1, string text2, float duration) => Show(text1, text2, null, duration);

    /// <summary>Takes the message away.</summary>
    public void Hide() => StopRoutines();

    private Wait Show(string text, string gain, Picture? picture, float duration)
    {
        StopRoutines();
        (first.Words, second.Words, icon.Picture) = (text, gain, picture);
        (first.Active, icon.Active) = (text.Length > 0, picture is not null);
        arrow.Active = second.Active = gain.Length > 0;
        Node.ToFront();
        plate.Active = true;
        Stage.Screen.Arrange();
        plate.Node.Scale = MathF.Min(1, Widest / plate.Size.X); // some languages need many words
        plate.Place = Top(FindRoom());
        return Run(FadeInAndOut(MathF.Max(duration, (text.Length + gain.Length) / LettersASecond)));
    }

    /// <summary>Beside the counters, or else below them. Where a panel has its title it comes closer to them.</summary>
    private float FindRoom() =>
        (Stage.Screen.Size.X - plate.Size.X) / 2 > CountersEnd ? 24
        : UIWindown.Instance.HaveUI() ? 72
        : 114;

    private async Routine FadeInAndOut(float duration)
    {
        try
        {
            plate.Opacity = 0;
            await plate.FadeTo(1, fadeDuration, Ease.Linear);
            await Seconds(duration);
            await plate.FadeTo(0, fadeDuration, Ease.Linear);
        }
        finally
        {
            plate.Active = false;
        }
    }
}
