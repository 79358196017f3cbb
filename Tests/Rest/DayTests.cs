using Engine;
using Game;

namespace Tests;

/// <summary>The whole bright world at work: nuns lead families until they are tired, sleep and come back, and the farm is worked.</summary>
public sealed class DayTests
{
    private const int Hour = 60, LongestNight = 10;

    [Theory]
    [Trait("Category", "Long")]
    [InlineData(1, 0)]
    [InlineData(4, 2)]
    [InlineData(20, 4)]
    public void In_an_hour_all_nuns_sleep_in_time_and_come_back(float speed, int buildingLevels)
    {
        var run = new Run();
        run.Enter();
        for (int i = 0; i <= buildingLevels; i++) UpgradeManager.Instance.GM_UpgradeAllBuildingLevel();
        run.Play(seconds: 5);
        run.Stage.Clock.Speed = speed;
        var nuns = Nuns().ToArray();
        var tiredFor = nuns.ToDictionary(nun => nun, _ => 0);
        int slept = 0;

        for (int minute = 0; minute < Hour; minute++)
        {
            run.Stage.Play(seconds: 60 / speed);
            foreach (var nun in nuns) tiredFor[nun] = nun.PhysicalStrength > 0 ? 0 : tiredFor[nun] + 1;
            slept += nuns.Count(nun => nun.isSleep);
            Assert.All(tiredFor.Values, minutes => Assert.InRange(minutes, 0, LongestNight));
        }

        Assert.True(slept > 0);
        Assert.Subset(Nuns().ToHashSet(), nuns.ToHashSet());
        Assert.Empty(run.Stage.Faults);
    }

    private static IEnumerable<Character> Nuns() => CharacterManager.Instance.characters.Where(person => person.Type == CharacterType.Nun);
}
