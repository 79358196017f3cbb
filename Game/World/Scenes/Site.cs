namespace Game;

/// <summary>Ground for a building that is not there from the start. <paramref name="Build"/> makes it.</summary>
public sealed record Site(BuildingType Building, Vector3 Middle, float Width, float Depth, Func<BuildSceneBase> Build)
{
    /// <summary>The building under the ground that is staked out for it until it opens.</summary>
    public Node Place()
    {
        var building = Build();
        building.At = Middle;
        building.Ground = new FutureSite(Building, Width, Depth);
        return building;
    }
}
