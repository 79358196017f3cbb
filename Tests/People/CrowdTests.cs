using System.Numerics;
using Engine;
using Game;

namespace Tests;

[Trait("Category", "Long")]
public sealed class CrowdTests
{
    private const int People = 150;
    private const float LongestTrip = 60; // seconds across the whole field, round everything and a rest

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    public void In_an_hour_nobody_of_a_crowd_is_stranded_lost_or_stuck_in_a_wall(float speed)
    {
        var stage = new Stage { Random = new Random(1) };
        stage.Root.Add(new Scenery(mesh =>
        {
            mesh.Box(new(0, -1, 0), new(40, 1, 40), default, 0.1f);
            for (int i = 0; i < 16; i++) mesh.Box(Booth(i), new(4, 2, i % 3 + 1), default);
        }));
        var crowd = Enumerable.Range(0, People).Select(_ => stage.Root.Add(new Walker())).ToArray();
        stage.Clock.Speed = speed;

        while (stage.Clock.World.Now < 3600)
        {
            stage.Play(seconds: 1);
            Assert.All(crowd, walker => Assert.InRange(stage.Clock.World.Now - walker.LastArrival, 0, LongestTrip));
            Assert.All(crowd, walker => Assert.False(IsInWall(walker.Person.Position), $"{walker.Person.Position} is in a wall"));
        }
        Assert.Equal(People, CharacterManager.Instance.characters.Count);
        Assert.Empty(stage.Faults);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    public void Families_tour_five_walled_buildings_for_an_hour_and_every_one_of_them_goes_home(float speed)
    {
        const float LongestStay = 600, Apart = 55;
        var stage = new Stage { Random = new Random(1) };
        int[] tour = [BuildUnitId.Reception, BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.LiveHouse, BuildUnitId.GiftReception];
        var kiosks = tour.Select((id, i) => new Kiosk(id, places: 12)
        {
            WorkTime = 2,
            At = new(i * Apart, 0, 0),
            Children = [Buildings.Room(9, 9, default, default, default)],
        }).ToArray();
        stage.Root.Add([.. kiosks, new NunsPathManager { CivilianOutPath = new LinePath(new(5 * Apart, 0, -9), new(6 * Apart, 0, -9)) }]);
        foreach (int id in tour) BuildManager.Instance.UnlockBuild(id);
        var arrivals = new Dictionary<Character, double>();
        int most = 0;
        stage.Clock.Speed = speed;

        for (double next = 0; stage.Clock.World.Now < 3600; stage.Frame(1 / 60f))
        {
            if (stage.Clock.World.Now < next) continue;
            next += 4;
            var leader = CharacterManager.Instance.CreateCivilian(new(-Apart, 0, -9));
            foreach (var member in leader.GetClistIncludeMyself()) arrivals[member] = stage.Clock.World.Now;
            NunsPathManager.Instance.GoNextRoom(0, leader);
            most = Math.Max(most, CharacterManager.Instance.characters.Count);
            Assert.All(CharacterManager.Instance.characters, person => Assert.InRange(stage.Clock.World.Now - arrivals[person], 0, LongestStay));
        }
        Assert.InRange(most, 100, 300);
        Assert.All(kiosks, kiosk => Assert.InRange(kiosk.Served, 800, 900));
        Assert.Empty(stage.Faults);
    }

    private static Vector3 Booth(int i) => new(i % 4 * 9 - 13.5f, 0, i / 4 * 9 - 13.5f);

    private static bool IsInWall(Vector3 point) => Enumerable.Range(0, 16).Any(i =>
        MathF.Abs(point.X - Booth(i).X) < 1.95f && MathF.Abs(point.Z - Booth(i).Z) < (i % 3 + 1) / 2f - 0.05f);

    /// <summary>Somebody who walks somewhere, steps aside, rests a moment and goes on.</summary>
    private sealed class Walker : Component
    {
        public Character Person { get; private set; } = null!;
        public double LastArrival { get; private set; }

        protected override void OnCreate() => Run(Live());

        private async Routine Live()
        {
            Person = CharacterManager.Instance.CreateCivilian(Somewhere(), cnumber: 0);
            while (true)
            {
                var target = Somewhere();
                await Person.NavMove(target);
                Assert.InRange(Vector3.Distance(Person.Position, target), 0, 2.5f); // beside the booth when the target is inside
                LastArrival = Stage.Clock.World.Now;
                await Person.LineMove(Person.Position + new Vector3(0.1f, 0, 0), Person.Position);
                await Seconds(3 * Stage.Random.NextSingle());
            }
        }

        private Vector3 Somewhere() => new(Stage.Random.NextSingle() * 38 - 19, 0, Stage.Random.NextSingle() * 38 - 19);
    }
}
