namespace Game;

/// <summary>Something that the player reaches by buying on.</summary>
public sealed record UnitMark(int Level, Picture? Icon, Func<Phrase> Words);

// What lies along the way of a unit: it makes twice as much, a nun finds a place, the tools are new, or the building has to grow first.
public sealed partial class EventUnitStagingData
{
    private readonly UnitMark[] marks;

    /// <summary>What comes next. Nothing on the last stretch, or while it cannot go on.</summary>
    public UnitMark? NextMark => IsUpgradeLimit ? null : Array.Find(marks, mark => mark.Level > curlevel);

    /// <summary>Where the present stretch ends.</summary>
    public int UIMaxLevel => IsUpgradeLimit ? curlevel : NextMark?.Level ?? ladder.Last;

    /// <summary>How much of the present stretch is done.</summary>
    public float Progress => UIMaxLevel == curlevel ? 1 : (float)(curlevel - UIMinLevel) / (UIMaxLevel - UIMinLevel);

    private int UIMinLevel => Array.FindLast(marks, mark => mark.Level <= curlevel)?.Level ?? 0;

    /// <summary>The next level as the sheet of the house sells it.</summary>
    /// <param name="amount">How much a level brings.</param>
    /// <param name="say">Says what that is.</param>
    public LevelOffer MakeOffer(Func<int, Phrase> amount, Func<Phrase, Phrase> say) =>
        ladder.MakeOffer(Icons.Find(Icon)!, () => Name, row => amount(row.level), () => EventUpgradeMgr.Instance.UpgradeUnit(UnitId)) with
        {
            Now = () => say(amount(curlevel)),
            IsForSale = () => !IsMaxLevel && !IsUpgradeLimit,
            Hindrance = () => IsMaxLevel ? Texts.Max() : Texts.WaitsForLevel(LimitedValue),
        };

    /// <param name="places">Those that it opens for nuns.</param>
    private UnitMark[] FindMarks(EventBuildSeatLimitData[] places)
    {
        UnitMark[] rewards =
        [
            .. bonuses.Select(bonus => new UnitMark(bonus.level, null, () => $"x{bonus.Bonus:0.##}")),
            .. places.Select(place => new UnitMark(place.Unitlevel, Icons.FairNun, () => "+1")),
            .. looks.Select(look => new UnitMark(look.level, null, Texts.New)),
        ];
        var stops = this.stops.Where(stop => !Array.Exists(rewards, reward => reward.Level == stop.level));
        return [.. rewards.Concat(stops.Select(stop => new UnitMark(stop.level, Icons.Hammer, () => ""))).OrderBy(mark => mark.Level)];
    }
}
