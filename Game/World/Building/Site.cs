namespace Game;

/// <summary>
/// Ground for a building that is not there from the start. <paramref name="Promise"/> was delivered too early, and <paramref name="Build"/> makes the rest.
/// </summary>
public sealed record Site(Vector3 Middle, float Width, float Depth, Shape Promise, Func<BuildSceneBase> Build)
{
    /// <summary>Ground beside it that it uses, as where one queues, seen from its middle.</summary>
    public Area[] Yards { get; init; } = [];

    /// <summary>The building under the ground that is staked out for it until it opens.</summary>
    public Node Place()
    {
        var building = Build();
        building.At = Middle;
        building.Ground = new FutureSite(BuildingFacts.Of(building.unitId), this);
        return building;
    }
}
