using Engine;
using Game;
using Play;

namespace Tests;

/// <summary>An hour of the whole bright world.</summary>
[Trait("Category", "Long")]
public sealed class LongDayTests
{
    private const double WrittenIn = 0.9; // of the families that come; now and then rats keep the tables
    private const int Hour = 3600, Interval = 5, Visitors = 900, Shows = 50, GiftNuns = 1;
    private const int Remembered = 150; // a place may know its last guest until the next one comes; after three hours they are no more than after one

    private readonly Census census = new();

    private static int Nuns => CharacterManager.Instance.characters.Count(person => person.Type == CharacterType.Nun);

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    public void While_a_house_grows_nobody_in_it_is_stranded_lost_or_doubled(float speed)
    {
        var player = new Buyer(speed: speed);
        for (int second = 0; second < Hour; second += Interval)
        {
            player.Play(untilMinute: second / 60.0);
            census.Look(player.Stage.Clock.World.Now);
        }

        Assert.InRange(UpgradeManager.Instance.GetBuildLevel(BuildUnitId.BrewingHouse), 1, 5);
        Assert.Equal(UpgradeManager.Instance.GetUnitEffect(BuildUnitId.ReceptionNumsNumber) + GiftNuns, Nuns);
        Assert.True(census.HasSlept);
        Assert.Empty(player.Stage.Faults);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    public void In_a_full_house_everybody_is_served_and_who_has_left_is_forgotten(float speed)
    {
        var stage = new Stage { Random = new Random(1) };
        Gallery.Grown(stage);
        stage.Clock.Speed = speed;
        var desks = stage.Root.Add(new Desks());
        int nuns = Nuns;
        for (int second = 0; second < Hour; second += Interval)
        {
            stage.Play(seconds: Interval / speed);
            census.Look(stage.Clock.World.Now);
        }

        GC.Collect();
        Assert.InRange(census.Left.Count(visitor => visitor.IsAlive), 0, Remembered);
        Assert.InRange(census.Happy, Visitors, int.MaxValue);
        Assert.InRange(desks.Families, WrittenIn * Hour / ((Reception)BuildManager.Instance.GetBuild(BuildUnitId.Reception)!).CreateTime, int.MaxValue);
        Assert.All((int[])[BuildUnitId.LiveHouse, BuildUnitId.Park], house => Assert.InRange(census.Shows[house], Shows, int.MaxValue));
        Assert.Equal(nuns, Nuns);
        Assert.True(census.HasSlept);
        Assert.Empty(stage.Faults);
    }

    [Theory]
    [InlineData(Worlds.Snow)]
    [InlineData(Worlds.Ember)]
    public void The_houses_of_the_other_worlds_serve_everybody_too(int world)
    {
        var stage = new Stage { Random = new Random(1) };
        Gallery.Grow(stage, world);
        stage.Clock.Speed = 4;
        for (int second = 0; second < 3 * Hour; second += Interval)
        {
            stage.Play(seconds: Interval / stage.Clock.Speed);
            census.Look(stage.Clock.World.Now);
        }

        Assert.InRange(census.Happy, Visitors / 2, int.MaxValue);
        Assert.Empty(stage.Faults);
    }

    private sealed class Desks : Component
    {
        public int Families { get; private set; }

        protected override void OnCreate() => Hear<FamilySignedIn>(_ => Families++);
    }
}
