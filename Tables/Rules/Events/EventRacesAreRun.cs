namespace Tables.Events;

/// <summary>Five others take part, get on, and every place is worth something.</summary>
public sealed class EventRacesAreRun : EventRule
{
    protected override IEnumerable<string> FindBreaks(EventWorld world)
    {
        foreach (var race in world.Get<IncentiveRaffleData>().multipleData)
        {
            if (race.incentiveRaffleRobotDatas.Length != 5) yield return $"race {race.id} does not have five others.";
            if (Array.Exists(race.incentiveRaffleRobotDatas, runner => runner.pointsTimeRange[0] < 1))
                yield return $"somebody in race {race.id} takes no time for a step.";
            if (((ResourcesData[][])[race.ResData_1st, race.ResData_2st, race.ResData_3st, race.ResData_4_6st]).Any(place => place.Length == 0))
                yield return $"a place in race {race.id} brings nothing.";
        }
    }
}
