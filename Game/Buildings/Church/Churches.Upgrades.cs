namespace Game;

// What the player buys here: pews, shorter prayers, richer benches and an organ.
public sealed partial class Churches
{
    private Seat PewPoints => GetUnit(BuildUnitId.ChurchesSeatingNumber)!.Seat!;

    /// <summary>The benches one sees.</summary>
    private Seat? Benches => GetUnit(BuildUnitId.ChurchesIncome)!.curEvolveModel?.Find<Seat>();

    public override void UnitUpGrade(int id, int unitLevel)
    {
        base.UnitUpGrade(id, unitLevel);
        switch (id)
        {
            case BuildUnitId.ChurchesSeatingNumber:
                for (int number = (int)UpgradeManager.Instance.GetUnitValue(id, unitLevel); churchesSeats.Count < number;) CreateSeat();
                UpdateSeat();
                break;
            case BuildUnitId.ChurchesTime:
                UpdateBuildingTime();
                break;
            case BuildUnitId.ChurchesIncomeDecoration when unitLevel > 0:
                UnitEvolve(id, unitLevel);
                break;
        }
    }

    public override void CreateGreenMode(int id)
    {
        if (id == BuildUnitId.ChurchesIncomeDecoration && UpgradeManager.Instance.GetUnitLevel(id) <= 0)
            UpgradeTipsMgr.Instance.ShowNextUpgradeTip(id, GetUnit(id)!.Position);
        if (id == BuildUnitId.ChurchesSeatingNumber && churchesSeats.Count < PewPoints.gameObjects.Count)
            UpgradeTipsMgr.Instance.ShowNextUpgradeTip(id, PewPoints.gameObjects[churchesSeats.Count].Position);
    }

    // Two neighbours share a candlestick.
    private void CreateSeat()
    {
        int index = churchesSeats.Count;
        var pew = PewPoints.gameObjects[index];
        churchesSeats.Add(pew.Attach(new ChurchesSeat(this, pew.Find<Pew>()!, Candlesticks[index / 2 % Candlesticks.Length], index)));
        if (UpgradeManager.Instance.IsInitUnit && Benches is { } benches) LevelUpFx(benches.gameObjects[index]);
    }

    /// <summary>Benches that have not been bought yet stand there under a cloth.</summary>
    private void UpdateSeat()
    {
        Benches?.Show(churchesSeats.Count);
        unboughtBenches.ShowRest(churchesSeats.Count);
    }
}
