namespace Game;

/// <summary>A large coloured button with white words and, where it has one, a picture before them.</summary>
public class ColourButton : Button
{
    private const float Margin = 18, Icon = 48;

    public ColourButton(Skin skin, TextStyle style, Picture? icon, Func<Phrase> label, Action clicked) : base(skin)
    {
        OwnSize = new(230, 76);
        Clicked = clicked;
        Children =
        [
            new Image(icon) { Place = Left(Margin, Icon, Icon), IsGhost = true },
            new Text(label, style) { Place = Fill(icon is null ? Margin : Margin + Icon + 8, 6, Margin, 11), Align = Align.Centre, Wraps = true },
        ];
    }
}

/// <summary>Goes on, agrees or confirms.</summary>
public sealed class GreenButton(Func<Phrase> label, Action clicked, Picture? icon = null) : ColourButton(Skins.Green, Styles.OnGreen, icon, label, clicked);

/// <summary>Gives a reward.</summary>
public sealed class RewardButton(Func<Phrase> label, Action clicked, Picture? icon = null) : ColourButton(Skins.Gold, Styles.OnGold, icon, label, clicked);

/// <summary>Refuses or deletes.</summary>
public sealed class RedButton(Func<Phrase> label, Action clicked, Picture? icon = null) : ColourButton(Skins.Red, Styles.OnRed, icon, label, clicked)
{
    /// <summary>Nobody refuses what he has not read.</summary>
    public override object? Deed => null;
}
