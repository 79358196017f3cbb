namespace Game;

/// <summary>
/// What slides up under a building in which nuns make something: how it grows, who leads it, what it makes out of what, who works there, what is for sale.
/// </summary>
public sealed class HouseSheet : Card
{
    private const float LitSeconds = 3;

    private readonly EventBuildingStagingData house;
    private readonly Signpost signpost;

    public HouseSheet(EventBuildingStagingData house, Signpost signpost, Action close) : base(() => house.Name, close)
    {
        (this.house, this.signpost) = (house, signpost);
        Icon = house.Goods.Icon;
        Level = () => Texts.Level(house.curLevel);
        Children =
        [
            new BarnHint(house),
            new WorksRow(() => house.buildUnlockTimeText),
            WayToGrowth(),
            Growth(),
            new Widget
            {
                Place = Wide(108),
                Children =
                [
                    new LeaderChip(house.director!) { Place = Left(0, 176, 108) },
                    new Image(Skins.Row)
                    {
                        Place = Fill(188, 0, 0, 0),
                        Children = [new RecipeLine(house, () => house.NowPeopleNumber) { Place = Centre(0, 2) }],
                    },
                ],
            },
            new StaffRow(house.Crew),
            .. house.UnitList.Select(unit => new OfferRow(house.MakeOffer(unit)) { Road = unit, IsPointedAt = () => signpost.IsAt(unit.UnitId) }),
        ];
    }

    private bool CanGrow => !house.IsUpgradeing && !house.IsMaxLevel && house.NowProgress == 1;

    /// <summary>How far the main unit is from the next level of the house. A press shows which one that is.</summary>
    private Button WayToGrowth() => new(null)
    {
        Place = Wide(34),
        ShownIf = () => !house.IsUpgradeing && !CanGrow,
        Clicked = () => signpost.PointAt(house.MainUnit.UnitId, LitSeconds),
        Children =
        [
            new ProgressBar(() => house.NowProgress, SayWay) { Place = Fill(0, 0, 40, 0), IsGhost = true },
            new Image(Skins.Goal)
            {
                Place = Right(0, 84, 40),
                IsGhost = true,
                ShownIf = () => !house.IsMaxLevel,
                Children = [new Text(() => Texts.Level(house.curLevel + 1), Styles.Badge) { Place = Fill(4, 0, 4, 2), Align = Align.Centre }],
            },
        ],
    };

    /// <summary>Offers the next level of the house, once everything is there for it.</summary>
    private Widget Growth() => new()
    {
        Place = Wide(84),
        ShownIf = () => CanGrow,
        Children =
        [
            new Text(() => Texts.Level(house.curLevel + 1), Styles.Heading) { Place = Fill(20, 4, 250, 38), Align = Align.Left, Wraps = true },
            new Image(Icons.Clock) { Place = BottomLeft(18, 8, 30, 30) },
            new Text(() => Texts.TimeLeft(house.UpgradeMaxTime), Styles.Plain) { Place = BottomLeft(56, 8, 370, 30) },
            new PriceButton(ResourcesType.Money, () => house.UpgradeCost.GetResourcesCurrency(), () => house.BuyLevel())
            {
                Place = Right(0, 230, 84),
                Label = Texts.Enlarge,
                Children = [new Pointed(() => signpost.IsAt(house.BuildingId))],
            },
        ],
    };

    private Phrase SayWay() => house.IsMaxLevel ? Texts.Max() : $"{house.MainUnit.Name}: {house.MainUnit.curlevel} / {house.NeedMainUnitIdLevel}";
}
