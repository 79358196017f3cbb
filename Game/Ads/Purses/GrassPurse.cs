namespace Game;

/// <summary>Something valuable that lies in the grass. Once it has been looked at it is gone, with or without a film.</summary>
public sealed class GrassPurse : Component, ITappable
{
    private const float AppearSeconds = 0.4f, GlintSeconds = 5, Large = 1.5f;

    private readonly ADSTag tag;
    private readonly Action pickedUp;
    private readonly Node thing;
    private bool isOpen;

    public GrassPurse(ADSTag tag, Action pickedUp)
    {
        (this.tag, this.pickedUp) = (tag, pickedUp);
        Node.Attach(new Collider(new(1.6f, 1.4f, 1.6f)));
        Children = [thing = new Model(Purse.ShapeOf(Purse.TypeOf(tag))) { Yaw = 160 }];
    }

    int ITappable.TapPriority => 5;

    public bool Tap()
    {
        if (isOpen) return false;
        isOpen = true;
        UIManager.Open<AdsSceneResourcePanel>(panel => panel.Offer(new Purse(tag), _ =>
        {
            pickedUp();
            Destroy();
        }));
        return true;
    }

    protected override void OnEnable()
    {
        thing.Scale = 0.01f;
        this.Tween(AppearSeconds, t => thing.Scale = Large * t, Ease.OutBack);
    }

    // Now and then it hops, so that one notices it.
    protected override void OnUpdate()
    {
        float share = (float)(Stage.Clock.World.Now / GlintSeconds % 1) * 8;
        thing.At = new(0, share < 1 ? 0.35f * Ease.Bump(share) : 0, 0);
    }
}
