namespace Game;

/// <summary>The rose window of the church, what turns it, and what many turns bring.</summary>
public sealed class WheelPage : Widget
{
    private const float StepWidth = 118;

    private readonly RoseWindow window;
    private readonly Widget controls;

    public WheelPage()
    {
        var steps = Wheel.Ladder;
        Scroll road;
        Place = Wide();
        Layout = Column(gap: 12);
        Children =
        [
            new Widget
            {
                Place = Wide(616),
                Children =
                [
                    window = new RoseWindow([.. Wheel.Wheel.Panes.Select(pane => new ResData(pane.Reward))])
                    {
                        Place = Bottom(2),
                        Pointed = index => ToastManager.Show(Texts.ChanceOf(Wheel.Wheel, Wheel.Wheel.Panes[index])),
                    },
                    new Counter(Icons.NormalRoulette, () => $"{Wheel.Chips}") { Place = TopLeft(18, -4, 120, 46) },
                ],
            },
            road = new Scroll(Row())
            {
                Place = Wide(152),
                Children =
                [
                    new RewardTrack(Icons.RoulettePoint, () => Wheel.Points,
                        [.. steps.Select(step => new Milestone(step.Need, new ResData(step.Rewards[0]), () => step.IsTaken, () => Wheel.Take(step)))])
                    {
                        Place = Left(0, StepWidth * steps.Length + 60, 150),
                    },
                ],
            },
            controls = new Widget
            {
                Place = Centre(),
                Layout = Row(gap: 14),
                Children =
                [
                    new PriceButton(Price.Free(), () => Turn(Wheel.TurnFree)) { OwnSize = new(200, 84), ShownIf = () => Wheel.HasFreeTurn },
                    .. Wheel.Wheel.Stakes.Select((chips, i) => new PriceButton(CostOf(chips), () => Turn(() => Wheel.Turn(chips)))
                    {
                        OwnSize = new(200, 84),
                        Label = () => $"x{chips}",
                        ShownIf = () => i > 0 || !Wheel.HasFreeTurn,
                    }),
                    new PriceButton(MoreChips.Payment.Price, MoreChips.BuyItem)
                    {
                        OwnSize = new(200, 84),
                        Label = MoreChips.Name,
                        ShownIf = () => !MoreChips.isBuyComlete,
                    },
                ],
            },
        ];
        int next = Array.FindIndex(steps, step => !step.IsTaken);
        road.Shift = new(-Math.Max((next < 0 ? steps.Length : next) - 1, 0) * StepWidth, 0);
    }

    private static RouletteManager Wheel => RouletteManager.Instance;
    private static ProductOnce MoreChips => ShopManager.Instance.RouletteTicket;

    private bool IsTurning
    {
        get;
        set => field = controls.IsGrey = controls.IsLocked = value;
    }

    private static Price CostOf(int chips) => Price.Of(ResourcesType.NormalRoulette, () => new Currency(chips)) with { Repeats = false };

    private void Turn(Func<WheelPane?> pay)
    {
        if (IsTurning || pay() is not { } pane) return;
        IsTurning = true;
        AudioManager.Instance.PlaySfx(Sounds.WheelTurns);
        window.Spin(pane.Id - 1).Then(() =>
        {
            IsTurning = false;
            window.Cheer(pane.Id - 1);
            if (Node.IsLive) AudioManager.Instance.PlaySfx(Sounds.Lottery);
            Wheel.GivePrize();
        });
    }
}
