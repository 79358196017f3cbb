namespace Game;

/// <summary>A box that tells where the income of a unit comes from.</summary>
public sealed class RevenueItem : Image
{
    private const float Width = 548, Height = 56, Gap = 6, Room = 1100;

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
                { Place = Centre(0, 0, Width, 70), Wraps = true, Align = Align.Centre },
            rows = new Widget { Layout = Column(Gap) },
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
        if (UpgradeManager.Instance.GetBonusList(unit()) is not [.. var parts, var all]) return;
        bool isDoubled = AdsCtrl.Instance.IsADSDouble;
        List<Image> lines = [.. parts.Select(static part => Line(part.Source, part.Id, part.Amount))];
        if (isDoubled) lines.Add(Line(all.Source, all.Id, all.Amount));
        lines.Add(Line(Skins.Sand, Icons.Of(ResourcesType.Money), Texts.Altogether, () => $"{all.Amount * (isDoubled ? 2 : 1):K}"));
        float height = MathF.Min(Height, Room / lines.Count - Gap); // late in the game there are many
        foreach (var line in lines) line.OwnSize = new(Width, height);
        rows.Node.Add(lines.Select(static line => line.Node));
    }

    private static Image Line(IncomeSource source, int id, Currency amount) =>
        Line(Skins.Row, IconOf(source, id), () => Name(source, id), () => $"{(source == IncomeSource.BaseIncome ? "" : "+")}{amount:K}");

    private static Image Line(Picture look, Picture? icon, Func<Phrase> name, Func<Phrase> amount) => new(look)
    {
        Children =
        [
            new Image(icon) { Place = Left(12, 42, 42) },
            new Text(name, Styles.Plain) { Place = Left(68, 300) },
            new Text(amount, Styles.Heading) { Place = Right(20, 150) },
        ],
    };

    private static Picture? IconOf(IncomeSource source, int id) => source switch
    {
        IncomeSource.UnitId => Icons.Find(UpgradeManager.Instance.UnitDic[id].Icon),
        IncomeSource.DirectorId => DirectorLooks.Of(id).Portrait,
        IncomeSource.ShopIncomeManager => Icons.Person,
        IncomeSource.Double => Icons.Double,
        _ => Icons.Of(ResourcesType.Money),
    };

    private static Phrase Name(IncomeSource source, int id) => source switch
    {
        IncomeSource.UnitId => UpgradeManager.Instance.UnitDic[id].Name,
        IncomeSource.DirectorId => Texts.Of(DirectorManager.Instance.GetDirectorName(id)),
        IncomeSource.ShopIncomeManager => Texts.IncomeManager(),
        IncomeSource.Double => Texts.DoubleTitle(),
        _ => Texts.BaseIncome(),
    };
}
