namespace Game;

/// <summary>The pig of an event. It eats tokens, and a full one is broken with a hammer that has to be bought.</summary>
public sealed class PiggyBankActivityPanel : PanelBase
{
    private const float ShakeSeconds = 1.2f, Shakes = 20, Degrees = 7, BurstSeconds = 0.15f;

    private static readonly Picture Portrait = new Likeness(Furniture.TokenPig) { Yaw = 52, Pitch = 16 };

    private readonly Widget pig, glory, tokens;

    public PiggyBankActivityPanel()
    {
        var hammer = ShopManager.Instance.piggyBankActivity;
        Children =
        [
            new Card(Texts.PiggyBank, Close)
            {
                Icon = Icons.Piggy,
                Children =
                [
                    new Widget
                    {
                        Place = Wide(330),
                        Children =
                        [
                            glory = new Image(Icons.Glory) { Place = Centre(0, 0, 330, 330), IsGhost = true },
                            pig = new Image(Portrait) { Place = Centre(0, 8, 290, 290), IsGhost = true },
                            tokens = new Image(Icons.ThemedGachaCoin)
                            {
                                Place = Centre(0, 10, 190, 190),
                                IsGhost = true,
                                Children = [new Text(() => $"+{Bank.ActivityReward}", Styles.Reward) { Place = Bottom(-30, 260), Align = Align.Centre }],
                            },
                        ],
                    },
                    new ProgressBar(Bank.GetCurActivityValueRatio, () => $"{Bank.GetCurRewardActivityValue()} / {Bank.ActivityRoom}") { Place = Wide(38) },
                    new Text(() => Texts.EventPigEats(Bank.ActivityRoom), Styles.Plain) { Place = Centre(0, 0, 540), Align = Align.Centre, Wraps = true },
                    new Text(() => Texts.EventPigHolds(Bank.ActivityReward), Styles.Effect) { Place = Centre(0, 0, 540), Align = Align.Centre, Wraps = true },
                    new PriceButton(hammer.Payment.Price, hammer.BuyItem)
                    {
                        Place = Centre(0, 0, 290, 92),
                        Label = Texts.EventPigHammer,
                        ShownIf = () => !Bank.HasActivityHammer && !Bank.IsActivityOver,
                    },
                    new RewardButton(Texts.EventPigBreaks, Break, Icons.ThemedGachaCoin)
                    {
                        Place = Centre(0, 0, 290, 88),
                        ShownIf = Bank.CanClaimPiggyBankActivity,
                    },
                    new Text(Texts.PiggyIsHungry, Styles.Plain)
                    {
                        Place = Centre(0, 0, 500),
                        Align = Align.Centre,
                        ShownIf = () => Bank.HasActivityHammer && !Bank.CanClaimPiggyBankActivity(),
                    },
                ],
            },
        ];
    }

    private static PiggyBankCtr Bank => PiggyBankCtr.Instance;

    protected override void OnEnable() =>
        (pig.Active, pig.Angle, pig.Node.Scale, tokens.Active, glory.Active) = (true, 0, 1, false, Bank.GetCurActivityValueRatio() >= 1);

    // The tokens are the player's at once; what follows is only to be seen.
    private void Break()
    {
        if (Bank.RewardPiggyBankActivity()) Run(ShowBreaking());
    }

    private async Routine ShowBreaking()
    {
        await this.Tween(ShakeSeconds, share => pig.Angle = Degrees * share * MathF.Sin(share * Shakes * MathF.PI), Ease.Linear);
        await pig.ScaleTo(0, BurstSeconds);
        (pig.Active, tokens.Active, glory.Active) = (false, true, true);
        tokens.Node.Scale = 0;
        await tokens.ScaleTo(1, BurstSeconds, Ease.OutBack);
    }
}
