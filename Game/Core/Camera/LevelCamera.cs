namespace Game;

/// <summary>
/// A framing from a <paramref name="Level"/> on: half the visible height, and where the middle of the view is,
/// seen from the anchor or else from the tag.
/// </summary>
public sealed record LevelCamera(int Level, float orthoSize, Vector3 Offset = default, Node? Pos = null);
