namespace Game;

/// <summary>
/// What building works take, and the ways to have them done sooner.
/// </summary>
/// <param name="Building">Its number. What is over of the works is saved under it.</param>
/// <param name="NameId">What the text is called that names the building.</param>
/// <param name="Seconds">The whole time.</param>
/// <param name="SkippedByFilm">How much of it a film takes off.</param>
/// <param name="SkippedByDiamond">How much of it a diamond takes off.</param>
/// <param name="Films">How many films there are for this building.</param>
public sealed record WorksTerms(int Building, string NameId, int Seconds, int SkippedByFilm, int SkippedByDiamond, int Films);
