namespace Game;

public static partial class Icons
{
    private static readonly Icon[] Places = [Plaque("#ffc93c", "#ffe28a"), Plaque("#c3d0db", "#eef4f8"), Plaque("#d98a4a", "#f0b682"),
        Plaque("#b99a72", "#d9c09a")];

    /// <summary>Gold, silver, bronze, and wood for everybody else.</summary>
    public static Icon Place(int place) => Places[Math.Min(place, Places.Length) - 1];

    private static Icon Plaque(string metal, string light) =>
        new($"<circle cx='32' cy='32' r='27' fill='{metal}' {Pen}/><circle cx='32' cy='30' r='18' fill='{light}'/>");
}
