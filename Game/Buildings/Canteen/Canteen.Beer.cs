namespace Game;

// The beer that visitors pour themselves. It is brewed elsewhere.
public sealed partial class Canteen
{
    private readonly Warehouse warehouse = new();

    private void InitBeer()
    {
        warehouse.InitWarehouse("beer_Canteen", G.dc.gd.baseData.CanteenBeerMaxCapacity);
        Listen(warehouse.NumberChangeAction, WareHouseUpdate);
        WareHouseUpdate();
    }

    /// <summary>The barrels show how much is left.</summary>
    private void WareHouseUpdate()
    {
        float height = float.Lerp(HightVec.X, HightVec.Y, Math.Clamp((float)warehouse.NowCapacity / warehouse.MaxCapacity, 0, 1));
        foreach (var beer in BeerList) beer.At = new(0, height, 0);
    }

    // Who was on his way to the last beer gets it all the same.
    private async Routine PourBeer(Character member, Node tap)
    {
        await member.TurnTo(tap.Forward, ToTheTap);
        member.PlayAnimation("PouringWine");
        await Seconds(PourSeconds);
        Pay(UpgradeManager.Instance.GetIncome(BuildUnitId.CanteenWineIncome, false, CharacterType.Civilian), member.Position);
        warehouse.UseNumber(1);
    }
}
