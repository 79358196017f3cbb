namespace Game;

/// <summary>The pig. It grows with what is in it, and when it is full it cannot keep still.</summary>
public sealed class PiggyBankPanel : PanelBase
{
    private const float Thin = 0.72f, WobbleSeconds = 0.9f, Degrees = 4;

    private static readonly Picture Portrait = new Likeness(Furniture.PiggyBank) { Yaw = 52, Pitch = 16 };

    private readonly Widget pig;
    private float shown;

    public PiggyBankPanel()
    {
        var hammer = ShopManager.Instance.piggyBank;
        Children =
        [
            new Card(Texts.PiggyBank, Close)
            {
                Icon = Icons.Piggy,
                Level = () => Texts.PiggyLevel(Bank.CurLevel),
                Place = Centre(0, 0, 660),
                Children =
                [
                    new Widget
                    {
                        Place = Wide(330),
                        Children =
                        [
                            new Image(Icons.Glory)
                            {
                                Place = Centre(0, 0, 330, 330),
                                IsGhost = true,
                                ShownIf = () => Bank.CurRewardValue() >= Bank.RewardMaxValue,
                            },
                            pig = new Image(Portrait) { Place = Centre(0, 16, 300, 300), IsGhost = true },
                            new Text(() => $"{Bank.CurRewardValue()}", Styles.Reward) { Place = Bottom(4, 260), Align = Align.Centre },
                        ],
                    },
                    new ProgressBar(() => Share(shown, Bank.RewardMinValue, Bank.RewardMaxValue)) { Place = Wide(34) },
                    new Widget
                    {
                        Place = Wide(34),
                        Children =
                        [
                            new Text(() => Texts.PiggyOpensAt(Bank.RewardMinValue), Styles.Plain) { Place = Centre(0, 0, 300), Align = Align.Centre },
                            new Text(() => Texts.PiggyHolds(Bank.RewardMaxValue), Styles.Plain) { Place = Right(0, 190), Align = Align.Right },
                        ],
                    },
                    new Text(() => Bank.IsMaxLevel ? Texts.PiggyIsLargest() : Texts.PiggyGrows(), Styles.Small)
                    {
                        Place = Centre(0, 0, 560),
                        Align = Align.Centre,
                        Wraps = true,
                    },
                    new Widget
                    {
                        Place = Centre(),
                        Layout = Row(gap: 14),
                        Children = [.. Bank.Bonuses.Select(bonus => new Widget
                        {
                            OwnSize = new(112, 128),
                            Children =
                            [
                                new RewardTile(bonus.Reward, () => Bank.StateOf(bonus), () => Bank.Take(bonus)) { Place = Top(0, 94, 94) },
                                new Text(() => Texts.PiggyLevel(bonus.Level), Styles.Badge) { Place = Bottom(0, 112), Align = Align.Centre },
                            ],
                        })],
                    },
                    new PriceButton(hammer.Payment.Price, hammer.BuyItem)
                    {
                        Place = Centre(0, 0, 290, 92),
                        Label = Texts.PiggyHammer,
                        ShownIf = () => !PiggyBankCtr.IsUnlock,
                    },
                    new RewardButton(Texts.TakeReward, () => Bank.Reward(), Icons.Diamond)
                    {
                        Place = Centre(0, 0, 290, 88),
                        ShownIf = () => PiggyBankCtr.IsUnlock && Bank.CanReward,
                    },
                    new Text(Texts.PiggyIsHungry, Styles.Plain)
                    {
                        Place = Centre(0, 0, 500),
                        Align = Align.Centre,
                        ShownIf = () => PiggyBankCtr.IsUnlock && !Bank.CanReward,
                    },
                ],
            },
        ];
    }

    private static PiggyBankCtr Bank => PiggyBankCtr.Instance;

    /// <summary>The first half of the bar leads to where it can be emptied, the second one to where it is full.</summary>
    public static float Share(float content, float least, float most) =>
        (Math.Clamp(content / least, 0, 1) + Math.Clamp((content - least) / (most - least), 0, 1)) / 2;

    protected override void OnEnable() => shown = 0;

    protected override void OnUpdate()
    {
        float content = Bank.CurRewardValue();
        shown = float.Lerp(shown, content, 1 - MathF.Exp(-5 * Delta));
        pig.Node.Scale = Thin + (1 - Thin) * MathF.Min(shown / Bank.RewardMaxValue, 1);
        pig.Angle = content >= Bank.RewardMaxValue ? Degrees * MathF.Sin((float)(Stage.Clock.Real.Now / WobbleSeconds) * MathF.Tau) : 0;
    }
}
