namespace Game;

// The beer that visitors pour themselves.
public sealed partial class Canteen
{
    private BeerSupply Supply => new("beer_Canteen", new CQueue(places: 3, PlaceDistance) { At = new(BeerPlace + 0.95f, 0, 1), Yaw = 180 })
    {
        Units = [BuildUnitId.CanteenWineIncome, BuildUnitId.CanteenWineTransporter], Shown = (mugs, 0.1f, 0.72f),
        Capacity = () => G.dc.gd.baseData.CanteenBeerMaxCapacity, Load = () => G.dc.gd.baseData.CanteenAddWine,
    };

    public override void UnitUpGrade(int id, int unitLevel)
    {
        if (!supply.HoldsBack(id)) base.UnitUpGrade(id, unitLevel);
    }

    // A guest who was already on his way gets his beer, even when there is none left by now.
    private async Routine PourBeer(Character member, Node tap)
    {
        await member.LineMove(boxPoint.Position + PastTheBox * Vector3.UnitZ, tap.Position);
        await member.TurnTo(tap.Forward, ToTheTap);
        member.PlayAnimation("PouringWine");
        member.cProp.ShowProp(PropName.Mug);
        AudioManager.Instance.PlaySfx_ScreenInside(Sounds.Cork, member.Position);
        await Seconds(PourSeconds);
        Earn(UpgradeManager.Instance.GetIncome(BuildUnitId.CanteenWineIncome, false, CharacterType.Civilian), member.Position, "CanteenIncome");
        supply.Pour();
    }
}
