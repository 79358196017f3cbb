namespace Tables.Events;

/// <summary>
/// Every work of an event makes something in a time of its own, has a director, and has a warehouse that sells what it makes. What that costs only exists
/// if a skill raises it.
/// </summary>
public sealed class EventGoodsAreSold : EventRule
{
    private static readonly string[] OwnNames = ["UpgradeCost", "DirectorExp", "VehicleLoad"];

    protected override IEnumerable<string> FindBreaks(EventWorld world)
    {
        var activity = world.Scene.activityData;
        var names = activity.DesName.Select(name => name.Split(':')[0]).ToHashSet();
        foreach (var building in world.Works)
        {
            int times = building.AllUnitIdList.Count(unit => world.LevelsOf(unit).UnitUpgradeType == UpgradeChargeType.Time);
            if (times != 1) yield return $"building {building.BuildingId} has {times} units for its time.";
            if (world.Get<EventDirectorAllData>().DirectorDatas.Count(director => director.OnBuildId == building.BuildingId) != 1)
                yield return $"building {building.BuildingId} does not have one director.";
            var recipe = Array.Find(activity.consumeDatas, row => row.BuildId == building.BuildingId);
            if (recipe is null || !Array.Exists(world.Warehouses.upgradeDatas, row => row.SellStr == recipe.CreateStr))
                yield return $"nobody sells what building {building.BuildingId} makes.";
            foreach (var need in recipe?.ConsumeStr.Select(need => need.Split(':')[0]).Where(need => !names.Contains(need)) ?? [])
                yield return $"building {building.BuildingId} needs {need}, which nobody knows.";
        }
        var drawn = DirectorLooks.All.Select(who => who.Key).ToHashSet();
        foreach (var director in world.Get<EventDirectorAllData>().DirectorDatas.Where(director => !drawn.Contains(director.Icon)))
            yield return $"nobody has drawn {director.Icon}.";
        var skills = world.Get<SkillJsonData>().SkillDatas.Select(skill => skill.SkillType).ToHashSet();
        var priced = activity.CategoryDatas.Where(category => skills.Contains(category.Category)).SelectMany(category => category.Name).ToHashSet();
        foreach (var row in world.Warehouses.upgradeDatas.Where(row => !priced.Contains(row.SellStr) || !names.Contains(row.SellStr)))
            yield return $"{row.SellStr} has no price, since no skill changes it.";
        foreach (var category in activity.CategoryDatas.Where(category => OwnNames.Contains(category.Category)))
            yield return $"{category.Category} is no name for a category.";
    }
}
