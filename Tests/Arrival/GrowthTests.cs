using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class GrowthTests
{
    private const double LongestVisit = 900, LongestRest = 600; // seconds in the house, and without a step
    private const float Room = 9;
    private const int GiftNuns = 1;

    // Where nuns wait for visitors as long as it takes.
    private static readonly int[] Workplaces = [BuildUnitId.Reception, BuildUnitId.GiftReception];

    // Who has been seen: since when, and since when where he is.
    private readonly Dictionary<Character, (double Came, Vector3 At, double Since)> people = [];

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    [Trait("Category", "Long")]
    public void While_a_house_grows_for_an_hour_nobody_in_it_is_stranded_lost_or_doubled(float speed)
    {
        var player = new Buyer(speed: speed);
        for (int second = 0; second < 3600; second += 5)
        {
            player.Play(untilMinute: second / 60.0);
            foreach (var person in CharacterManager.Instance.characters) Watch(person, player.Stage.Clock.World.Now);
        }

        Assert.InRange(UpgradeManager.Instance.BuildingDic.Values.Min(building => building.curLevel), 1, 5); // the farm is open too
        Assert.Equal(UpgradeManager.Instance.GetUnitEffect(BuildUnitId.ReceptionNumsNumber) + GiftNuns, CharacterManager.Instance.nun.Count());
        Assert.InRange(CharacterManager.Instance.characters.Count, 50, 150);
        Assert.Empty(player.Stage.Faults);
    }

    private void Watch(Character person, double now)
    {
        var (came, at, since) = people.GetValueOrDefault(person, (now, person.Position, now));
        if (Vector3.Distance(at, person.Position) > 0.5f) (at, since) = (person.Position, now);
        people[person] = (came, at, since);
        bool isVisitor = person.Type == CharacterType.Civilian;
        if (!isVisitor && (person.Type != CharacterType.Nun || IsAtWork(at))) return;
        Assert.True(now - since < LongestRest && (!isVisitor || now - came < LongestVisit),
            $"{person.Type} {person.GetNowAnimationName()} at {at} since {since}, here since {came}, now {now}");
    }

    private static bool IsAtWork(Vector3 at) => Workplaces.Any(id => Vector3.Distance(BuildManager.Instance.GetBuild(id)!.Position, at) < Room);
}
