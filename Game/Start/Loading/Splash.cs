namespace Game;

/// <summary>The first thing to be seen: the name of the game comes and goes.</summary>
public sealed class Splash : Image
{
    private const float FadeSeconds = 0.3f, LeavesAfter = 1.3f;

    private readonly Widget logo;

    public Splash() : base(Skins.Night)
    {
        Place = Fill(-4);
        Children =
        [
            logo = new Widget
            {
                Opacity = 0,
                Children =
                [
                    new Image(Icons.Vesper) { Place = Centre(0, 110, 340, 340) },
                    new Text(Texts.GameName, Styles.Logo) { Place = Centre(0, -130) },
                ],
            },
        ];
    }

    /// <summary>Over when it has made room for the loading screen.</summary>
    public Wait Show()
    {
        logo.FadeTo(1, FadeSeconds);
        return logo.FadeTo(0, FadeSeconds, delay: LeavesAfter).Then(() => Active = false);
    }
}
