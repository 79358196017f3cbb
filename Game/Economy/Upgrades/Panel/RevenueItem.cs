namespace Game;

/// <summary>A box that tells where the income of a unit comes from.</summary>
public sealed class RevenueItem : Image
{
    private readonly Func<int> unit;
    private readonly Widget rows;

    public RevenueItem(Func<int> unit) : base(Skins.Card)
    {
        this.unit = unit;
        Active = false;
        Clicked = HideRevenue;
        Layout = Column(gap: 8, padding: 26);
        Children =
        [
            new Text(() => UpgradeManager.Instance.UnitDic.GetValueOrDefault(unit())?.Description ?? "", Styles.Heading)
                { Place = Centre(0, 0, 548, 70), Wraps = true, Align = Align.Centre },
            rows = new Widget { Layout = Column(gap: 6) },
        ];
    }

    /// <summary>Opens the box, or closes it.</summary>
    public void ShowIncomeTips()
    {
        Active = !Active;
        if (!Active) return;
        Node.Scale = 0.8f;
        this.ScaleTo(1, 0.2f, Ease.OutBack);
    }

    public void HideRevenue() => Active = false;

    protected override void OnEnable()
    {
        Listen(GameManager.Instance.IncomeCallback, Tell);
        Tell();
    }

    private void Tell()
    {
        rows.Node.Clear();
        rows.Node.Add(UpgradeManager.Instance.GetBonusList(unit()).Select(row => Line(row.Source, row.Id, row.Amount).Node));
    }

    private static Image Line(IncomeSource source, int id, Currency amount) => new(source == IncomeSource.Double ? Skins.Sand : Skins.Row)
    {
        OwnSize = new(548, 56),
        Children =
        [
            new Image(IconOf(source, id)) { Place = Left(12, 42, 42) },
            new Text(() => Name(source, id), Styles.Plain) { Place = Left(68, 300) },
            new Text(() => $"{(source is IncomeSource.BaseIncome or IncomeSource.Double ? "" : "+")}{amount:K}", Styles.Heading)
                { Place = Right(20, 150) },
        ],
    };

    private static Picture? IconOf(IncomeSource source, int id) => source switch
    {
        IncomeSource.UnitId => Icons.Find(UpgradeManager.Instance.UnitDic[id].Icon),
        IncomeSource.DirectorId => DirectorLooks.Of(id).Portrait,
        IncomeSource.ShopIncomeManager => Icons.Person,
        _ => Icons.Of(ResourcesType.Money),
    };

    private static Phrase Name(IncomeSource source, int id) => source switch
    {
        IncomeSource.UnitId => UpgradeManager.Instance.UnitDic[id].Name,
        IncomeSource.DirectorId => Texts.Of(DirectorManager.Instance.GetDirectorName(id)),
        IncomeSource.ShopIncomeManager => Texts.IncomeManager(),
        IncomeSource.Double => Texts.Altogether(),
        _ => Texts.BaseIncome(),
    };
}
