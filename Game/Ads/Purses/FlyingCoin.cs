namespace Game;

/// <summary>A purse with wings that crosses the screen in long waves. A tap catches it.</summary>
public sealed class FlyingCoin : Button
{
    private const float Side = 110, Wave = 130, Flaps = 1.6f, Rounds = 3;

    private readonly AdTimer timer;
    private readonly Image left, right;
    private float flown;

    public FlyingCoin(AdTimer timer) : base(null)
    {
        this.timer = timer;
        Place = BottomLeft(0, 0, Side, Side);
        Clicked = Catch;
        ShownIf = static () => !UIWindown.Instance.IsWorldDark;
        Children =
        [
            left = new Image(Icons.Wing) { Place = Left(-46, 70, 70), IsGhost = true },
            right = new Image(Icons.MirroredWing) { Place = Right(-46, 70, 70), IsGhost = true },
            new Image(Icons.Of(Purse.TypeOf(timer.Offer.AdsType))) { Place = Centre(0, 0, 88, 88), IsGhost = true },
        ];
    }

    protected override void OnUpdate()
    {
        var sky = Stage.Screen.Size;
        if (!timer.IsHeld) flown += Delta;
        float share = flown / timer.Offer.ReadingTime, way = MathF.Abs(share * Rounds % 2 - 1); // there and back again
        Offset = new((sky.X + 2 * Side) * (1 - way) - 1.5f * Side, sky.Y * 0.62f + Wave * MathF.Sin(share * 40));
        left.Angle = 24 * MathF.Sin(flown * Flaps * MathF.Tau);
        right.Angle = -left.Angle;
    }

    private void Catch()
    {
        timer.IsHeld = true;
        Active = false;
        UIManager.Open<Ads_ASumOfResource>(panel => panel.Offer(new Purse(timer.Offer.AdsType), isTaken =>
        {
            if (isTaken) timer.Take();
            else timer.Withdraw();
        }));
    }
}
