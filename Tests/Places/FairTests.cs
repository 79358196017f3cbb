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
        foreach (var (house, _) in HarvestFair.Houses) stage.Saves.Set($"{Worlds.Harvest}_{house.Id}", level);
        foreach (var (cottage, _) in HarvestFair.Cottages) stage.Saves.Set($"{Worlds.Harvest}_{cottage}", 1);
        stage.Load(() => Scenes.Open(Worlds.Harvest));
        stage.Play(seconds: 3);

        var work = HarvestFair.Houses.SelectMany(house => house.House.Places.Select(place => house.At + place.At + place.Approach));
        var home = HarvestFair.Cottages.SelectMany(cottage => CottageGarden.Places.Select(place => cottage.At + place.At))
            .Concat(stage.Root.FindAll<EventBed>().SelectMany(bed => bed.Places).Select(place => place.Beside));

        Assert.All(work.Concat(home), place => Assert.InRange(Vector3.Distance(stage.NavMesh.Path(HarvestFair.Arrival, place)[^1], place), 0, Step));
    }

    [Fact]
    public void Whoever_looks_closely_can_still_go_to_every_building()
    {
        var (visit, camera) = (new FairVisit(), CameraManager.Instance);
        camera.SetCameraSizeOnValue(camera.minSize);
        Assert.All(visit.Stage.Root.FindAll<BuildSceneBase>(), building =>
        {
            camera.SetCameraPos(building.Position);
            visit.Stage.Play(seconds: 1);
            Assert.True(Tovik.IsInViewport(building.Position), building.Node.Name);
        });
    }
}
