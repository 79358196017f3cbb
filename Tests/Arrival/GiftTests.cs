using Engine;
using Game;

namespace Tests;

public sealed class GiftTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_of_a_family_gets_wings_of_his_own_and_goes_home_alone(bool wasTurnedAway)
    {
        var hall = new Hall(isQuiet: true);
        var desk = BuildManager.Instance.GetBuild(BuildUnitId.GiftReception)!;
        var family = CharacterManager.Instance.CreateCivilian(desk.Position - new System.Numerics.Vector3(1, 0, 6), cnumber: 3).GetClistIncludeMyself();
        family[0].GoGiftMax = wasTurnedAway;

        desk.InBuilding(family[0]);
        var served = family.Select(visitor => hall.Await(() => visitor.IsHappy)).ToArray();

        Assert.Empty(family[0].CList);
        Assert.All(served[1..], seconds => Assert.InRange(seconds, 0.5, 3)); // one after the other
        hall.Await(() => !family.Exists(visitor => visitor.Exists()));
        Assert.Empty(hall.Stage.Faults);
    }

    [Fact]
    public void In_the_third_world_each_plays_a_scene_before_he_goes()
    {
        var (stage, desk) = OpenInThirdWorld();
        var leader = CharacterManager.Instance.CreateCivilian(new(-1, 0, -5), cnumber: 1);
        Character[] family = [leader, .. leader.CList];

        desk.InBuilding(leader);
        var played = family.Select(visitor =>
        {
            for (int i = 0; i < 200 && !visitor.IsHappy; i++) stage.Play(seconds: 0.1f);
            return stage.Clock.World.Now;
        }).ToArray();
        stage.Play(seconds: 20);

        Assert.InRange(played[1] - played[0], 3.4, 6);
        Assert.All(family, visitor => Assert.True(visitor.IsHappy && !visitor.Exists()));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void However_many_come_to_the_scene_of_the_third_world_their_line_stays_short()
    {
        var (stage, desk) = OpenInThirdWorld();
        for (int family = 0; family < 100; family++)
        {
            desk.InBuilding(CharacterManager.Instance.CreateCivilian(new(-1, 0, -5), cnumber: 1));
            stage.Play(seconds: 3); // as many as leave a house in which everything has been bought and learnt
        }
        Assert.InRange(desk.Node.Find<CQueue>()!.GetSeatUseNumber(), 0, 20);
        Assert.Empty(stage.Faults);
    }

    private static (Stage Stage, GiftReception Desk) OpenInThirdWorld()
    {
        var stage = new Stage();
        stage.Root.Add(new GameManager { WorldId = Worlds.Ember });
        var desk = stage.Root.Add(new GiftReception());
        stage.Root.Add(new NunsPathManager { CivilianOutPath = new LinePath(new System.Numerics.Vector3(0, 0, -20)) });
        return (stage, desk);
    }
}
