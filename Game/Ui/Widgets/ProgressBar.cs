namespace Game;

/// <summary>How far something has come, with words on it.</summary>
public sealed class ProgressBar : Image
{
    public ProgressBar(Func<float> share, Func<Phrase>? words = null) : base(Skins.Groove)
    {
        Place = Wide(26, margin: 8);
        Children =
        [
            fill = new Image(Skins.Progress) { Place = Fill(), Share = share },
            new Text(words ?? (() => ""), Styles.Badge) { Place = Fill(12, -6, 12, -6), Align = Align.Centre },
        ];
    }

    /// <summary>What fills it, for those who give it another look.</summary>
    public Image fill { get; }
}
