using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class FairTests
{
    private const float Step = 1.1f;

    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void Nuns_get_to_their_work_into_their_gardens_and_to_their_beds(int level)
    {
        var stage = new Stage();
        for (int building = 101; building <= 113; building++) stage.Saves.Set($"{Worlds.Harvest}_{building}", building < 108 ? level : 1);
        stage.Load(() => Scenes.Open(Worlds.Harvest));
        stage.Play(seconds: 3);

        var work = HarvestFair.Houses.SelectMany(house => house.House.Places.Select(place => house.At + place.At + place.Approach));
        var home = HarvestFair.Cottages.SelectMany(cottage =>
            CottageGarden.Places.Select(place => cottage + place.At).Concat(Cottage.SleepingPlaces.Select(place => cottage + place.Beside)));

        Assert.All(work.Concat(home), place => Assert.InRange(Vector3.Distance(stage.NavMesh.Path(HarvestFair.Arrival, place)[^1], place), 0, Step));
    }
}
