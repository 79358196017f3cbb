namespace Game;

/// <summary>Walks a world that has been built and names everything in it that is not as the code relies on, a sentence each.</summary>
public static class SceneCheck
{
    private static readonly SceneRule[] Rules =
    [
        new EntrancesFitTheTours(), new EntrancesAreOpenGround(), new QueuesHaveAHead(), new ImpatienceRises(), new RoutesHaveTheirOwnIds(), new WaysLeadOut(),
        new WaysAreOpen(),
        new BuildingsStandApart(), new BoughtBuildingsStand(), new PayIsCounted(), new BuildingsHaveSites(), new BarnsAreServed(), new BoughtThingsHaveRoom(),
        new BoughtThingsAreSeen(),
        new FurnitureFitsItsPlaces(), new LayoutsFitTheirCode(), new FloorsBreakAside(), new BuildingsStandOnFreeGround(), new LevelsHaveTheirLooks(),
        new FamiliesKeepTheirOrder(), new IntroductionsHaveTheirWays(),
    ];

    public static IReadOnlyList<string> FindFaults(Node scene)
    {
        var built = new BuiltScene(scene);
        return [.. Rules.SelectMany(rule => rule.FindFaults(built))];
    }
}
