namespace Game;

/// <summary>A little flag at the upper corner of something: red for less money, gold for the best, green for what is new. It is as long as its words.</summary>
public sealed class Ribbon : Widget
{
    private const float Height = 38;

    private Ribbon(Func<Phrase> words, Skin skin, TextStyle style)
    {
        Place = TopLeft(-12, -14);
        Floats = IsGhost = true;
        Angle = 5;
        Layout = Row();
        Children =
        [
            new Image(Icons.FlagTail) { Floats = true, Place = Right(-21, Height, Height), Tint = skin.Bottom.Lighter(0.85f) },
            new Image(skin) { OwnSize = new(0, Height), Layout = Row(padding: new(14, 0, 14, 4)), Children = [new Text(words, style with { Size = 22 })] },
        ];
    }

    public static Ribbon Less(int percent) => Less(() => percent);

    /// <summary>A ribbon that is to be seen while there is something off.</summary>
    public static Ribbon Less(Func<int> percent) => new(() => Texts.Percent($"−{percent()}"), Skins.RedRibbon, Styles.OnRed) { ShownIf = () => percent() > 0 };
    public static Ribbon Best(Func<Phrase> words) => new(words, Skins.GoldRibbon, Styles.OnGold);
    public static Ribbon New(Func<Phrase> words) => new(words, Skins.GreenRibbon, Styles.OnGreen);
}
