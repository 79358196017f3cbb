namespace Tables.Upgrades;

/// <summary>
/// How many stars can have been earned in a world by the time something asks for them. Every purchase gives experience, and there has to be more of
/// it for sale than it takes: nobody buys everything.
/// </summary>
public sealed class StarRoom(int firstStar, BuildingPlan[] buildings)
{
    private const double Spare = 1.3;

    /// <summary>What is asked for, or less where too little can be bought before that minute.</summary>
    public int Limit(int stars, int minute)
    {
        double room = StarLevels.ExperiencePerPurchase * buildings.Sum(building => building.CountPurchases(minute)) / Spare;
        while (stars > firstStar && StarLevels.CountExperience(firstStar, stars) > room) stars--;
        return stars;
    }
}
