namespace Game;

/// <summary>Leads to where it sticks: the goods have no barn yet, or more is made than the carts take away. That is said for a moment only.</summary>
public sealed class BarnHint : Button
{
    private const float ShownSeconds = 8;

    private readonly EventWarehouse barn;
    private readonly bool isFull, lacksCarts;
    private readonly double end;

    public BarnHint(EventBuildingStagingData house) : base(Skins.ChosenRow)
    {
        barn = house.Warehouse;
        isFull = barn is { IsUnlock: true, IsSell: true } && !(barn.IsMax && EventWarehouseMgr.Instance.CarIsMax) && house.MakesMoreThanIsSold;
        lacksCarts = isFull && FairIncome.IsCartWorthMoreThan(barn);
        end = Stage.Current.Clock.Real.Now + ShownSeconds;
        Place = Wide(66);
        ShownIf = () => !barn.IsUnlock || (isFull && Stage.Clock.Real.Now < end);
        Clicked = Go;
        Children =
        [
            new Image(lacksCarts ? Icons.Cart : Icons.Crate) { Place = Left(14, 48, 48), IsGhost = true },
            new Text(() => !barn.IsUnlock ? Texts.BarnIsMissing() : lacksCarts ? Texts.CartsAreMissing() : Texts.BarnIsFull(), Styles.Plain)
            {
                Place = Fill(74, 0, 70, 3),
                Align = Align.Left,
                Wraps = true,
            },
            new Image(Icons.Next) { Place = Right(16, 40, 40), IsGhost = true },
        ];
    }

    private void Go()
    {
        UIManager.Close<EventUpgradePanel>();
        GameManager.Instance.OpenEventWareHouseUIByTask(lacksCarts ? EventStoreHousePanel.Carts : barn.Id);
    }
}
