using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class GrowthTests
{
    private const double LongestVisit = 900, LongestRest = 600; // seconds in the house, and without a step
    private const int GiftNuns = 1;

    // Who has been seen: since when, and since when where he is.
    private readonly Dictionary<Character, (double Came, Vector3 At, double Since)> people = [];

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    [Trait("Category", "Long")]
    public void While_a_house_grows_for_an_hour_nobody_in_it_is_stranded_lost_or_doubled(float speed)
    {
        var stage = new Stage { Random = new Random(1) };
        stage.Load(() => Scenes.Open(2));
        stage.Play(seconds: 1);
        stage.Clock.Speed = speed;

        for (double next = 0; stage.Clock.World.Now < 3600; stage.Frame(1 / 60f))
        {
            if (stage.Clock.World.Now < next) continue;
            next = stage.Clock.World.Now + 5;
            BuyTheCheapest();
            foreach (var person in CharacterManager.Instance.characters) Watch(person, stage.Clock.World.Now);
        }

        Assert.InRange(UpgradeManager.Instance.BuildingDic.Values.Min(building => building.curLevel), 1, 5); // the farm is open too
        Assert.Equal(UpgradeManager.Instance.GetUnitEffect(BuildUnitId.ReceptionNumsNumber) + GiftNuns, CharacterManager.Instance.nun.Count());
        Assert.InRange(CharacterManager.Instance.characters.Count, 50, 150);
        Assert.Empty(stage.Faults);
    }

    private void Watch(Character person, double now)
    {
        var (came, at, since) = people.GetValueOrDefault(person, (now, person.Position, now));
        if (Vector3.Distance(at, person.Position) > 0.5f) (at, since) = (person.Position, now);
        people[person] = (came, at, since);
        bool isVisitor = person.Type == CharacterType.Civilian;
        if (isVisitor || (person.Type == CharacterType.Nun && BuildManager.Instance.GetBuild(BuildUnitId.GiftReception)!.Position is var gifts
            && Vector3.Distance(gifts, at) > 8))
            Assert.True(now - since < LongestRest && (!isVisitor || now - came < LongestVisit),
                $"{person.Type} {person.GetNowAnimationName()} at {at} since {since}, here since {came}, now {now}");
    }

    private static void BuyTheCheapest()
    {
        var upgrades = UpgradeManager.Instance;
        StarLevelManager.Instance.Claim(1);
        UIManager.Instance.HideUI(UIName.StarRewardPlane);
        foreach (var building in upgrades.BuildingDic.Values)
            if (building.IsUnlock) upgrades.UpgradeBuilding(building.BuildingId);
            else if (building.JudgeCanUnlock()) building.BuyUnlock();
        var unit = upgrades.UnitDic.Values.Where(unit => upgrades.GetBuildUnlock(BuildUnitId.GetBuildId(unit.UnitId)) && unit.JudgeIsEought())
            .MinBy(unit => unit.GetNowCost()!.GetResourcesCurrency().GetValueFloat());
        if (unit is null) return;
        if (unit.uIButtonStatusType == UIButtonStatusType.Lock) upgrades.UnlockUnit(unit.UnitId, IsFree: false);
        else if (unit.uIButtonStatusType == UIButtonStatusType.Evolve) upgrades.EvolveUnit(unit.UnitId);
        else upgrades.UpgradeUnit(unit.UnitId);
    }
}
