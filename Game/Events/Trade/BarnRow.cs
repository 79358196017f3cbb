namespace Game;

/// <summary>One barn: how much lies there, what a cart takes along and pays, whether it is for sale, and what a larger barn brings.</summary>
public sealed class BarnRow : Button
{
    public const float Height = 112;

    private const float Start = 118, End = 338;

    public BarnRow(EventWarehouse barn, Signpost signpost) : base(Skins.Row)
    {
        var (trade, goods) = (EventWarehouseMgr.Instance, Goods.Of(barn.type));
        var maker = EventUpgradeMgr.Instance.BuildingDic.Values.First(house => !house.IsDormitory && house.CreateType == barn.type);
        var growth = new LevelOffer(goods.Icon, () => goods.Name, () => barn.curlevel, () => $"{barn.NowVehicleLoad:k}", () => $"{barn.NextVehicleLoad:k}",
            Price.Of(ResourcesType.Money, () => barn.Cost.GetResourcesCurrency()), () => barn.BtnClick())
        {
            IsForSale = () => !barn.IsMax,
        };
        Place = Wide(Height);
        IsStiff = true;
        Look = () => barn.IsUnlock && trade.Wid == barn.Id ? Skins.ChosenRow : Skins.Row;
        Clicked = () =>
        {
            if (barn.IsUnlock) trade.ChoiceId(barn.Id);
        };
        Children =
        [
            new GoodsTile(goods, side: 90, () => barn.IsUnlock ? $"{G.dc.GetItems($"{barn.type}"):k}" : (Phrase)"") { Place = Left(14) },
            new Gain(Icons.Crate, growth.Now, growth.Next, growth.IsForSale) { Place = Fill(Start, 14, End, 62), ShownIf = IsOpen },
            new Gain(Icons.Money, () => $"{barn.UIPrice:k}", () => $"{barn.UINextPrice:k}", growth.IsForSale)
            {
                Place = Fill(Start, 60, End, 16),
                ShownIf = IsOpen,
            },
            new Widget
            {
                Place = Left(Start, 360),
                Layout = Column(gap: 2),
                ShownIf = () => !barn.IsUnlock,
                Children =
                [
                    new Text(() => goods.Name, Styles.Heading) { Place = Wide(), Align = Align.Left, Wraps = true },
                    new Text(Texts.NobodyMakesThis, Styles.Small) { Place = Wide(), Align = Align.Left, Wraps = true, ShownIf = () => !maker.IsUnlock },
                ],
            },
            new Text(Texts.ForSale, Styles.Small) { Place = TopRight(208, 6, 124, 24), Align = Align.Centre, ShownIf = IsOpen },
            new Switch(() => barn.IsSell, isOn => barn.IsSell = isOn)
            {
                Place = BottomRight(212, 14),
                ShownIf = IsOpen,
                Switched = _ => Tell(new SaleSwitched(barn.Id)),
                Children = [new Pointed(() => signpost.IsAt(EventStoreHousePanel.AnySwitch) && trade.warehouses.FirstOrDefault(IsUnlock) == barn)],
            },
            Buy(Texts.Build, () => !barn.IsUnlock),
            Buy(Texts.Enlarge, IsOpen),
        ];

        // Two buttons, so that the second click of two does not enlarge what the first one has built.
        LevelButton Buy(Func<Phrase> label, Func<bool> isShown) => new(growth, label)
        {
            Place = Right(12),
            ShownIf = isShown,
            IsPointedAt = () => signpost.IsAt(barn.Id),
        };

        bool IsOpen() => barn.IsUnlock;
        static bool IsUnlock(EventWarehouse barn) => barn.IsUnlock;
    }
}
