using Engine;
using Game;

namespace Tests;

public sealed class VisitTests
{
    [Theory]
    [InlineData(60)]
    [InlineData(10)]
    public void Families_walk_in_queue_are_served_and_leave_alike_at_every_frame_rate(int framesPerSecond)
    {
        var stage = new Stage();
        var (reception, gifts) = (new Kiosk(BuildUnitId.Reception), new Kiosk(BuildUnitId.GiftReception) { At = new(20, 0, 0) });
        stage.Root.Add([reception, gifts, new NunsPathManager { CivilianOutPath = new LinePath(new(30, 0, -9), new(40, 0, -9)) }]);
        foreach (int id in (int[])[BuildUnitId.Reception, BuildUnitId.GiftReception]) BuildManager.Instance.UnlockBuild(id);

        for (int second = 0; second < 200; second++)
        {
            if (second % 8 == 0 && second < 160)
                NunsPathManager.Instance.GoNextRoom(0, CharacterManager.Instance.CreateCivilian(new(-10, 0, -9), second / 8 % 4));
            for (int frame = 0; frame < framesPerSecond; frame++) stage.Frame(1f / framesPerSecond);
            if (second == 100) Assert.Equal((12, 9), (reception.Served, gifts.Served));
        }

        Assert.Equal((20, 20), (reception.Served, gifts.Served));
        Assert.Empty(CharacterManager.Instance.characters);
        Assert.Empty(stage.Faults);
    }

    [Theory]
    [Trait("Category", "Long")]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    public void In_an_hour_at_any_speed_nobody_gets_lost(float speed)
    {
        const int Hour = 3600, Families = Hour / 6;
        var stage = new Stage();
        stage.Clock.Speed = speed;
        int[] tour = [BuildUnitId.Reception, BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.LiveHouse, BuildUnitId.GiftReception];
        var buildings = tour.Select((id, i) => new Kiosk(id)
        {
            At = new(12 * i - 24, 0, 0),
            Children = [Buildings.Room(9, 9, Palette.Stone, Palette.Cloth, Palette.Wood)],
        }).ToArray();
        stage.Root.Add([.. buildings, Garden.Lawn(), new NunsPathManager { CivilianOutPath = new LinePath(new(26, 0, -9), new(40, 0, -9)) }]);
        foreach (int id in tour) BuildManager.Instance.UnlockBuild(id);

        for (int i = 0; i < Families; i++)
        {
            NunsPathManager.Instance.GoNextRoom(0, CharacterManager.Instance.CreateCivilian(new(-30, 0, -9), i % 4));
            stage.Play(seconds: 6 / speed);
            Assert.InRange(CharacterManager.Instance.characters.Count, 0, 100);
        }
        stage.Play(seconds: 200 / speed);

        Assert.All(buildings, building => Assert.Equal(Families, building.Served));
        Assert.Empty(CharacterManager.Instance.characters);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_world_opens_in_the_middle_of_its_day()
    {
        var stage = new Stage { Random = new Random(1) };
        var buildings = ((int[])[BuildUnitId.Reception, BuildUnitId.Churches, BuildUnitId.Canteen]).Select(id => new Kiosk(id)).ToArray();
        stage.Root.Add(buildings.Select(building => building.Node));
        SavedLevels.Set(BuildUnitId.ReceptionNumsNumber, 10);
        UpgradeManager.Instance.Init();
        stage.Play(seconds: 0.1f);
        Assert.All(buildings, building => Assert.Equal(0, building.Placed));

        UpgradeManager.Instance.InitUnit();
        stage.Play(seconds: 1);

        float nuns = UpgradeManager.Instance.GetUnitEffect(BuildUnitId.ReceptionNumsNumber);
        Assert.All(buildings[1..], building => Assert.InRange(building.Placed, (int)((nuns - 2) / 5), (int)((nuns + 2) / 5) + 1)); // a fifth each
        Assert.Equal(3, buildings[0].Placed); // a small reception has room for no more
        Assert.Empty(stage.Faults);
    }
}
