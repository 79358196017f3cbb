namespace Game;

/// <summary>What a star level has opened: a way into a feature, a building that can be built, one that can grow.</summary>
public sealed record StarNovelty(Picture Icon, Func<Phrase> Name)
{
    /// <summary>The level that a building can grow to now. What is new has none.</summary>
    public int? Level { get; init; }

    /// <summary>Everything from the first of these levels to the last, what is new before what is only larger.</summary>
    public static IEnumerable<StarNovelty> Between(int first, int last)
    {
        var buildings = UpgradeManager.Instance.BuildingDic.Values.Where(building => BuildManager.Instance.GetBuild(building.BuildingId) is not null).ToArray();
        return
        [
            .. buildings.Where(building => !building.IsUnlock && IsNew(building.UnlockNeedStartCount)).Select(building => Of(building)),
            .. GameManager.Instance.mainUI?.Node.FindAll<HudButton>()
                .Where(button => button is EventOffer or (not Offer and { IsKnown: false }) && button.IsThere && IsNew(button.UsefulFrom))
                .Select(button => new StarNovelty(button.Icon, button.Label)) ?? [],
            .. buildings.Where(building => building is { IsUnlock: true, IsFullyGrown: false } && IsNew(building.GetUpdateStar()))
                .Select(building => Of(building) with { Level = building.curLevel + 1 }),
        ];

        bool IsNew(int star) => star >= first && star <= last;
    }

    private static StarNovelty Of(BuildingStagingData building) => new(Icons.Find(building.IconName)!, () => building.Name);
}
