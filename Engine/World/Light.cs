using System.Numerics;

namespace Engine;

/// <summary>The light of a world. By day it is as it was made; dusk and night change these colours and nothing else.</summary>
public sealed record Light
{
    /// <summary>Warm and from the side; it throws the shadows.</summary>
    public Colour Sun { get; set; } = 0xFFDBA3;

    /// <summary>Falls on everything from above, shadows too.</summary>
    public Colour Sky { get; set; } = 0x8CA8FF;

    /// <summary>Thrown back by the ground.</summary>
    public Colour Ground { get; set; } = 0xD98C6B;

    /// <summary>Behind and beyond everything, at the upper edge of the picture.</summary>
    public Colour Backdrop { get; set; } = 0x9AD3EE;

    /// <summary>The sky at the lower edge.</summary>
    public Colour Haze { get; set; } = 0xFFF0D2;

    /// <summary>What lamps, windows and everything else that shines by itself throws on what is near.</summary>
    public Colour Lamps { get; set; } = 0xFF9E38;

    /// <summary>From 0 by day to 1 by night: how far they shine.</summary>
    public float Night { get; set; }

    /// <summary>The way the sun's light travels. The lower it stands, the longer the shadows.</summary>
    public Vector3 Way { get; set; } = new(-0.30f, -0.80f, 0.75f);
}
