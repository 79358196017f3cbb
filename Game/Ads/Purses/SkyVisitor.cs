namespace Game;

/// <summary>
/// Somebody comes down from the sky with a full purse: a noble in a balloon, or an angel on a cloud with coins. He waits for a tap and leaves when his
/// patience is over, or when the player has taken the purse or does not want it.
/// </summary>
public sealed class SkyVisitor : Component, ITappable
{
    private const float FlySeconds = 7, SwaySeconds = 4, Hover = 0.5f;

    // Over the house, where one sees him come.
    private static readonly Vector3 From = new(26, 16, 4), To = new(-20, 18, 8);

    private readonly AdTimer timer;
    private readonly Node body, ears;
    private bool isThanked;

    public SkyVisitor(AdTimer timer)
    {
        this.timer = timer;
        Children =
        [
            body = Body(Purse.TypeOf(timer.Offer.AdsType)),
            ears = new Node("Ears") { Active = false, Components = [new Collider(new(4, 8, 4))] },
        ];
    }

    int ITappable.TapPriority => 20;

    /// <summary>Comes, waits and goes.</summary>
    public async Routine Visit(Vector3 place)
    {
        Position = place + From;
        await this.MoveTo(place, FlySeconds, Ease.Out);
        AdsData.Instance.Show(timer);
        ears.Active = true;
        await Until(() => !timer.IsOnOffer);
        ears.Active = false;
        if (isThanked) EffectManager.Instance.GetBuildMoneyExp(Position + 2 * Vector3.UnitY);
        await this.MoveTo(place + To, FlySeconds, Ease.InOut);
        Destroy();
    }

    /// <summary>Lets the player look into the purse.</summary>
    public bool Tap()
    {
        if (!timer.IsOnOffer || timer.IsHeld) return false;
        timer.IsHeld = true;
        if (!UIWindown.Instance.HaveUI()) CameraManager.Instance.MoveToLookatPointByTime(Position, 0.6f); // he may pay for something that is open
        UIManager.Open<Ads_ASumOfResource>(panel => panel.Offer(new Purse(timer.Offer.AdsType), isTaken =>
        {
            isThanked = isTaken;
            if (isTaken) timer.Take();
            else timer.Withdraw();
        }));
        return true;
    }

    protected override void OnUpdate() => body.At = new(0, Hover + 0.2f * MathF.Sin((float)(Stage.Clock.World.Now / SwaySeconds) * MathF.Tau), 0);

    private static Node Body(ResourcesType brings) => brings == ResourcesType.Coin
        ? new Node("Angel")
        {
            Children =
            [
                new Model(Clouds.Cloud(0xFFFFFF)) { At = new(0, 0.4f, 0) },
                new Node { At = new(0, 0.85f, 0), Yaw = 150, Children = [Person(CharacterType.Civilian, "Talk3"), new Model(Furniture.AngelWings)] },
                new Model(Furniture.BagOfCoins) { At = new(0.9f, 0.95f, -0.5f) },
            ],
        }
        : new Node("Balloon")
        {
            Children =
            [
                new Model(brings == ResourcesType.Money ? GreenBalloon : BlueBalloon),
                new Node { At = new(-0.15f, 0.55f, 0), Yaw = 150, Children = [Person(CharacterType.VIP, "Talk3")] },
                new Model(Purse.ShapeOf(brings)) { At = new(0.5f, 0.72f, -0.5f), Node = { Scale = 1.3f } },
            ],
        };

    private static Node Person(CharacterType who, string motion) =>
        new Figure(Motions.Find(motion)) { Limbs = Bodies.Find(who, 1, 1).Dress(Outfit.Everyday) };

    private static readonly Shape
        GreenBalloon = Furniture.Balloon(0x6DBB5A, 0xFFF3D6),
        BlueBalloon = Furniture.Balloon(0x58A9DC, 0xFFF6E2);
}
