namespace Game;

/// <summary>People turn once on a way through a room instead of walking slantwise.</summary>
public static class Corners
{
    extension(Node place)
    {
        /// <summary>Where the way between two points turns: straight before or behind the first, as this place looks, and beside the second.</summary>
        public Vector3 Corner(Vector3 first, Vector3 second) => second - place.Right * Vector3.Dot(second - first, place.Right);
    }
}
