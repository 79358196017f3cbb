namespace Game;

// What the buildings reckon their income with: what one service pays, how many of them fit into a minute, and how many people come for it.
// A building that is locked or missing earns nothing. Each has its own estimate beside it, in a file called "...Income.cs".
public sealed partial class GameManager
{
    /// <summary>Groups of guests take the first room that is free, so the later ones earn only when many come.</summary>
    private static Currency GuestRooms(BuildingType building, UnitType room, int time, float groups, float ratio)
    {
        var pay = new Currency(0);
        float staying = groups / PerMinute(time), taken = 1; // the chance that all rooms so far are taken
        for (int number = 1; UpgradeManager.Instance.GetUnitLevel(BuildUnitId.GetUnitId(room, number)) > 0; number++)
        {
            float before = taken;
            taken = staying * before / (number + staying * before);
            pay += Pay(BuildUnitId.GetUnitId(room, number)) * (groups * (before - taken));
        }
        return Estimate(building, pay, ratio);
    }

    // One factor after the other, since each product is rounded.
    private static Currency Estimate(BuildingType building, Currency pay, params ReadOnlySpan<float> factors)
    {
        if (!UpgradeManager.Instance.GetBuildUnlock((int)building)) return new Currency(0);
        foreach (float factor in factors) pay *= factor;
        return pay;
    }

    /// <summary>What the rooms of a kind that are open pay on average, and how many there are.</summary>
    private static (Currency Pay, int Count) Rooms(UnitType type, int most)
    {
        var (sum, count) = (new Currency(0), 0);
        for (int number = 1; number <= most; number++)
        {
            int room = BuildUnitId.GetUnitId(type, number);
            if (UpgradeManager.Instance.GetUnitLevel(room) <= 0) continue;
            sum += Pay(room);
            count++;
        }
        return (count == 0 ? sum : sum * (1f / count), count);
    }

    private static Currency Pay(int unit) => UpgradeManager.Instance.GetIncome(unit, false, CharacterType.None);
    private static float Effect(int unit) => UpgradeManager.Instance.GetUnitEffect(unit);
    private static float PerMinute(int unit, float pause = 0) => 60 / (UpgradeManager.Instance.GetUnitTime(unit, false, false) + pause);
}
