namespace Game;

/// <summary>The bell on the desk: green when a family can be called.</summary>
public sealed class BellButton : Widget
{
    public BellButton(Func<Phrase> label, Action ring) => Children =
    [
        new Button(Skins.BigCall)
        {
            Place = Top(0, 136, 136),
            Clicked = ring,
            Children = [Bell = new Image(Icons.Bell) { Place = Centre(0, 6, 96, 96), IsGhost = true }],
        },
        new Text(label, Styles.Button) { Place = Bottom(12, 138), IsGhost = true },
    ];

    /// <summary>What a finger points at.</summary>
    public Image Bell { get; private set; } = null!;
}
