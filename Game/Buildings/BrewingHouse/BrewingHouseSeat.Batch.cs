namespace Game;

// What a brewer does: he lights the fire, waits for the wheat, cooks it behind the vessel and comes back to the fire.
public sealed partial class BrewingHouseSeat
{
    private const float StokeSeconds = 1.225f, PourSeconds = 6, TurnSeconds = 0.2f, PourTilt = 2.5f;

    private async Routine Brew(FarmerState brewer)
    {
        var person = brewer.character;
        (winemaker, brewer.state) = (brewer, SeatState.Going);
        await person.NavMove(addCoalPoint.Position);
        await Stoke(person);
        await WaitForWheat(person);
        (brewer.state, state) = (SeatState.Using, SeatState.Using);
        await person.LineMove(itemsPoint.Position);
        hasWheat = sack.Active = false;
        var wheat = brewer.Lift(Load.Wheat);
        await person.LineMove(workPath.GetPath());
        await Cook(person, wheat);
        await person.LineMove([.. workPath.GetReversePath(), addCoalPoint.Position]);
        var fire = Stoke(person);
        _ = Run(MixingCompleted());
        await fire;
        winemaker = null;
        brewer.GoHome();
    }

    private async Routine Stoke(Character person)
    {
        person.Node.Face(addCoalPoint.Forward);
        person.PlayAnimationNow("Work");
        await Seconds(StokeSeconds);
    }

    /// <summary>Waits until there is wheat, and shows meanwhile that it is missing.</summary>
    private async Routine WaitForWheat(Character person)
    {
        if (IsWaitRequiredItem) person.ShowEmoji(EmojiType.Wheat, isBrief: false);
        await person.LineMove(waitPoint.Position);
        _ = person.TurnTo(waitPoint.Forward, TurnSeconds);
        await Until(() => hasWheat);
        person.HideEmoji();
    }

    private async Routine Cook(Character person, Model wheat)
    {
        person.Node.Face(-Vector3.UnitZ);
        person.PlayAnimation("FallCereal");
        (wheat.At, wheat.Node.Turn) = (new(0, 0.48f, 0.1f), Quaternion.CreateFromAxisAngle(Vector3.UnitX, PourTilt));
        wheat.Node.Add(new Model(Furniture.FallingGrain));
        boiling.Active = true;
        var cooked = bar.SetBar(0, 1, brewingHouse.WinemakeTime);
        await Seconds(MathF.Min(PourSeconds, brewingHouse.WinemakeTime));
        person.PutDown();
        person.PlayAnimation("Stirring");
        person.cProp.ShowProp(PropName.MixStick);
        await cooked;
        person.cProp.HideProp(PropName.MixStick);
    }

    /// <summary>The beer runs into a cask. When it is full the batch pays.</summary>
    private async Routine MixingCompleted()
    {
        cask.Active = flowingWater.Active = true;
        float seconds = G.dc.gsd.sceneBase.BrewingTime;
        _ = this.Tween(seconds, share => beer.At = new(0, BeerRise * share, 0), Ease.Linear);
        await bar.SetBar(0, 1, seconds);
        flowingWater.Active = false;
        GameManager.Instance.BuildAddMoney(Pay, bar.Position, "BrewingHouseIncome");
        (state, Has, readySince) = (SeatState.Arg01, Content.Beer, Stage.Clock.World.Now);
    }
}
