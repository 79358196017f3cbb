namespace Game;

/// <summary>The land of a world, which knows where something may be built.</summary>
public interface IGrounds
{
    /// <summary>Whether all of a plot lies on the land, and none of it on a street or where the world has something of its own.</summary>
    bool HasRoomFor(Area plot);
}
