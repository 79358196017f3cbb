using Game;

namespace Tests;

/// <summary>Always has beer for everybody.</summary>
internal sealed class Brewery() : BuildSceneBase(BuildUnitId.BrewingHouse), IBrewery
{
    public void GoToTakeBeer(FarmerState worker) => worker.character.NavMove(Position).Then(worker.InvokeSaveActionF);
}
