namespace Screen;

/// <summary>How much work a picture may be.</summary>
public enum Quality
{
    /// <summary>Soft shadows and smooth edges, for a graphics card.</summary>
    Fine,

    /// <summary>Simpler shadows and no smoothing, for a machine that draws with its processor.</summary>
    Plain,
}
