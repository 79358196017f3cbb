namespace Game;

/// <summary>
/// The light at one time of the day. <paramref name="Lamps"/> says how far everything shines that can, <paramref name="Way"/> where the sun's light goes.
/// </summary>
public sealed record Hour(Colour Sun, Colour Sky, Colour Ground, Colour Backdrop, Colour Haze, float Lamps, Vector3 Way);

/// <summary>A day in a world. One number says how late it is, and sun, sky, lamps and windows follow.</summary>
public sealed record Daylight(Hour Day, Hour Dusk, Hour Dark)
{
    public const float Noon = 0, Morning = 0.15f, Evening = 1, Night = 2;

    /// <summary>The colour of lamps, windows and fire.</summary>
    public Colour Fire { get; init; } = 0xFF9E38;

    /// <summary>From noon over the evening to the night; anything between is possible.</summary>
    public void Shine(Light light, float lateness)
    {
        var (from, to, share) = lateness < Evening ? (Day, Dusk, lateness) : (Dusk, Dark, lateness - Evening);
        light.Sun = Colour.Lerp(from.Sun, to.Sun, share);
        light.Sky = Colour.Lerp(from.Sky, to.Sky, share);
        light.Ground = Colour.Lerp(from.Ground, to.Ground, share);
        light.Backdrop = Colour.Lerp(from.Backdrop, to.Backdrop, share);
        light.Haze = Colour.Lerp(from.Haze, to.Haze, share);
        light.Way = Vector3.Lerp(from.Way, to.Way, share);
        light.Night = float.Lerp(from.Lamps, to.Lamps, share);
        light.Lamps = Fire;
    }
}
