namespace Game;

/// <summary>A sister at the head of a card, and what she has to say.</summary>
public sealed class SisterSays : Widget
{
    private const float Height = 166;

    public SisterSays(Func<Phrase> words)
    {
        var sister = Showcase.Bust(CharacterType.Nun, motion: "Talk3");
        sister.Place = BottomLeft(6, 0, 190, Height);
        Place = Wide(Height);
        Children = [sister, new Text(words, Styles.Speech) { Place = Fill(204, 10, 16, 10), Align = Align.Left, Wraps = true }];
    }
}
