namespace Game;

public static partial class Icons
{
    public static readonly Icon Race = new($"<path d='M12 7v52' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M12 8v50' stroke='#c98b52' stroke-width='3.500' stroke-linecap='round'/><path d='M16 9c13 7 26-6 40 1v27c-14-7-27 6-40-1z' fill='#fff6e0' {Pen}/><path d='M17 11c4 2 7 2 10 1v8c-3 1-6 1-10-1zM37 9c4-1 7-1 10-1v9c-3 0-6 0-10 1zM27 20c4-1 7-2 10-2v9c-3 1-6 2-10 2zM47 17c3 0 5 1 8 2v8c-3-1-5-1-8-1zM17 28c4 2 7 2 10 1v8c-3 1-6 1-10-1zM37 27c4-1 7-1 10-1v8c-3 0-6 1-10 2z' fill='#5a2f1c'/>");

    private static readonly Icon[] Places = [Plaque("#ffc93c", "#ffe28a"), Plaque("#c3d0db", "#eef4f8"), Plaque("#d98a4a", "#f0b682"),
        Plaque("#b99a72", "#d9c09a")];

    /// <summary>Gold, silver, bronze, and wood for everybody else.</summary>
    public static Icon Place(int place) => Places[Math.Min(place, Places.Length) - 1];

    private static Icon Plaque(string metal, string light) =>
        new($"<circle cx='32' cy='32' r='27' fill='{metal}' {Pen}/><circle cx='32' cy='30' r='18' fill='{light}'/>");
}
