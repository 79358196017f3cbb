namespace Game;

/// <summary>A field. It is sown and watered, grows by itself, and pays when it is reaped. One worker at a time.</summary>
public sealed partial class FarmlandSeat : Component
{
    /// <summary>What grows changes its looks after each third of its time.</summary>
    private const int Thirds = 3;

    public FarmlandSeatState State { get; private set; }

    /// <summary>Who works here or is on his way.</summary>
    public Character? WorkCharacter { get; private set; }

    /// <summary>Sends somebody to do what has to be done next. While the wheat grows that is nothing.</summary>
    public void CharacterGoToWork(Character c)
    {
        switch (State)
        {
            case FarmlandSeatState.Idle: Run(Visit(c, GoToSeeding, farm.CharacterFinishWork)); break;
            case FarmlandSeatState.Seeding: Run(Visit(c, GoToWatering, farm.CharacterFinishWork)); break;
            case FarmlandSeatState.Mature: Run(Visit(c, GoToReap, farm.ReapingFinishWork)); break;
        }
    }

    private async Routine Visit(Character worker, Func<Character, Routine> work, Action<Character> next)
    {
        WorkCharacter = worker;
        try
        {
            worker.Clean();
            await worker.NavMove(workPoint.Position);
            worker.Node.Face(workPoint.Forward);
            await work(worker);
            next(worker); // while the field is still his: so he does not get the same one again
        }
        finally
        {
            tool?.Destroy();
            WorkCharacter = null;
        }
    }

    // Depending on the farm the farmer waters at once, and may even stay until the wheat is ripe. One bar then shows all of it.
    private async Routine GoToSeeding(Character farmer)
    {
        float seed = farm.SeedTime, watered = seed + farm.WaterTime, ripe = watered + farm.MatureTime;
        float whole = farm.TogetherAll ? ripe : farm.IsSeedAndWaterTogether ? watered : seed;
        TakeTool(farmer, Furniture.SeedBag);
        farmer.PlayAnimation("Seeding");
        await bar.SetBar(0, seed / whole, seed);
        Plant(0);
        if (whole == seed)
        {
            State = FarmlandSeatState.Seeding;
            return;
        }
        await Water(farmer, seed / whole, watered / whole);
        if (farm.TogetherAll) await Grow(watered / whole);
        else _ = Run(Grow(0));
    }

    private async Routine GoToWatering(Character farmer)
    {
        await Water(farmer, 0, 1);
        _ = Run(Grow(0));
    }

    private async Routine Water(Character farmer, float from, float to)
    {
        TakeTool(farmer, Furniture.WateringCan);
        farmer.PlayAnimation("Watering");
        _ = this.Tween(farm.WaterTime, share => Wetness = share, Ease.Linear);
        await bar.SetBar(from, to, farm.WaterTime);
        Wetness = 1;
    }

    private async Routine Grow(float from)
    {
        State = FarmlandSeatState.SeedingAndWatering;
        float seconds = farm.MatureTime;
        var ripening = bar.SetBar(from, 1, seconds);
        for (int stage = 1; stage < Thirds; stage++)
        {
            await Seconds(seconds / Thirds);
            if (stage < Furniture.Wheat.Length) Plant(stage);
        }
        await ripening;
        Plant(Furniture.Wheat.Length - 1);
        State = FarmlandSeatState.Mature;
    }

    private async Routine GoToReap(Character carrier)
    {
        TakeTool(carrier, Props.Find(PropName.GrapeSickle).Shape);
        carrier.PlayAnimation("Reaping");
        await bar.SetBar(0, 1, farm.ReapTime);
        Clear();
        Wetness = 0;
        State = FarmlandSeatState.Idle;
        GameManager.Instance.BuildAddMoney(UpgradeManager.Instance.GetIncome(BuildUnitId.FarmFarmlandIncome, false, CharacterType.None), bar.Position,
            "FarmIncome");
    }
}
