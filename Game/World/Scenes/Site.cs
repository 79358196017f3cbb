namespace Game;

/// <summary>Ground for a building that is not there from the start. <paramref name="Build"/> makes it; without it the building is still to come.</summary>
public sealed record Site(BuildingType Building, Vector3 Middle, float Width, float Depth, Func<BuildSceneBase>? Build = null)
{
    /// <summary>The building under the ground that is staked out for it until it opens, or that ground alone.</summary>
    public Node Place()
    {
        var ground = new FutureSite(Building, Width, Depth);
        if (Build?.Invoke() is not { } building)
        {
            ground.At = Middle;
            return ground;
        }
        building.At = Middle;
        building.Ground = ground;
        return building;
    }
}
