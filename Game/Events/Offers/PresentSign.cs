namespace Game;

/// <summary>
/// On the great present at a fair, as long as nobody has unwrapped it: a tap there tells what is in it. Newcomers find it after their lesson.
/// </summary>
public sealed class PresentSign : Sign
{
    public PresentSign()
    {
        Scale = 0.017f;
        Children =
        [
            new Image(Skins.Violet)
            {
                OwnSize = new(92, 86),
                ShownIf = static () => NoviceGuidance.Instance.isFinishGuide && !ShopManager.Instance.IsOpenEventSceneEffect()
                    && !CameraManager.Instance.InUpgardeUI,
                Children = [new Image(Icons.Gift) { Place = Centre(0, 3, 62, 62) }],
            },
        ];
    }
}
