using System.Numerics;

namespace Engine;

/// <summary>How far a limb is shifted and turned (degrees) from where it rests.</summary>
public struct Joint(Vector3 shift, Vector3 turn)
{
    public Vector3 Shift = shift, Turn = turn;

    /// <summary>By what share it is longer than at rest; what it gains in height it loses in width.</summary>
    public float Stretch;
}

/// <summary>Where the limbs are at a share of a motion's length.</summary>
public delegate void Pose(float share, Span<Joint> joints);

/// <summary>A way to move: its length is game timing, its pose only matters to the eye.</summary>
public sealed record Motion(string Name, float Seconds, Pose Pose)
{
    /// <summary>One that does not loop holds its last pose.</summary>
    public bool Loops { get; init; } = true;

    /// <summary>Units of ground that one round covers. Such a motion goes as fast as its figure moves, so feet never slide.</summary>
    public float Stride { get; init; }

    /// <summary>Moments to report, as shares of the length.</summary>
    public (float At, string Name)[] Events { get; init; } = [];

    /// <summary>What plays in its place while a parameter has that value.</summary>
    public (string Parameter, int Value, Motion Motion)[] Variants { get; init; } = [];
}
