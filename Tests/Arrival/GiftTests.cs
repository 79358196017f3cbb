using Engine;
using Game;

namespace Tests.Arrival;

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
}
