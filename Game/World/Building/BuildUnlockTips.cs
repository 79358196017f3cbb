namespace Game;

/// <summary>
/// The sign on the site of a locked building: the star level it needs, a hammer to build it with, or a grey one while the money is short.
/// A tap opens the offer.
/// </summary>
public sealed class BuildUnlockTips : Component, ITappable
{
    private readonly int buildId;
    private readonly Node post;

    public BuildUnlockTips(int buildId)
    {
        this.buildId = buildId;
        Node.Attach(new Collider(new(2, 3, 2)));
        Children =
        [
            post = new Scenery(Furniture.SitePost),
            new Sign
            {
                At = new(0, 2.1f, 0),
                Children =
                [
                    new Image(Skins.Sand)
                    {
                        OwnSize = new(128, 76),
                        ShownIf = () => IsOffered && NeedsStars,
                        Children =
                        [
                            new Image(Icons.Star) { Place = Left(10, 52, 52) },
                            new Text(() => $"{Building!.UnlockNeedStartCount}", Styles.BigHeading) { Place = Left(66, 50) },
                        ],
                    },
                    new Image(Skins.Green)
                    {
                        OwnSize = new(96, 88),
                        ShownIf = () => IsOffered && !NeedsStars && CanPay,
                        Children = [new Image(Icons.Hammer) { Place = Centre(0, 3, 62, 62) }],
                    },
                    new Image(Skins.Grey)
                    {
                        OwnSize = new(96, 88),
                        ShownIf = () => IsOffered && !NeedsStars && !CanPay,
                        Children = [new Image(Icons.Hammer) { Place = Centre(0, 3, 62, 62) }],
                    },
                ],
            },
        ];
    }

    private IOffer? Building => GameManager.Economy.GetOffer(buildId);
    private bool IsOffered => Building is { IsUnlock: false, IsUnlocking: false, IsAnnounced: true } && NoviceGuidance.Instance.isFinishGuide;
    private bool NeedsStars => StarLevelManager.Instance.curStarLevel < Building!.UnlockNeedStartCount;
    private bool CanPay => Building!.CanPayUnlock();

    public bool Tap()
    {
        SavedLevels.SetNew(buildId, false);
        ButtonTips.CheckTheSameObj(ButtonTips.TipsType.UnlockBuildTips, Node);
        GameManager.Economy.Open(buildId);
        return true;
    }

    protected override void OnStart() => Listen(GameManager.halfSecondUpdataAction, Watch);

    /// <summary>Tells the player when the stars have come to suffice, of one site after the other, until he has been there.</summary>
    private void Watch()
    {
        post.Active = Building is { IsUnlocking: false, IsAnnounced: true };
        if (!IsOffered) return;
        if (NeedsStars) SavedLevels.SetNew(buildId, true);
        else if (SavedLevels.IsNew(buildId)) ButtonTips.ShowQueue(ButtonTips.TipsType.UnlockBuildTips, Look, Node);
    }

    private void Look()
    {
        SavedLevels.SetNew(buildId, false);
        CameraManager.Instance.LookAt(Position);
        ObjectsShowOrHide.Instance.ShowObj("ButtonTip_UnlockTip", Position + new Vector3(0, 2, 1));
    }
}
