namespace Game;

// The first three.
public static partial class Icons
{
    public static readonly Icon GoldMedal = new(Rosette("#ffc93c", "#ffe28a")), SilverMedal = new(Rosette("#b9c4d6", "#e6ecf5")),
    BronzeMedal = new(Rosette("#d98d55", "#f3bd8e"));

    /// <summary>Nothing from the fourth place on.</summary>
    public static Icon? MedalOf(int rank) => rank switch
    {
        1 => GoldMedal,
        2 => SilverMedal,
        3 => BronzeMedal,
        _ => null,
    };

    private static string Rosette(string rim, string face) =>
        $"<path d='M18 38l-6 22 11-4 7 6 3-18zM46 38l6 22-11-4-7 6-3-18z' fill='#e2574c' {Pen}/><path d='M32 3l7 5 9-1 3 8 8 4-1 9 3 8-7 6-3 8-9 0-7 5-7-5-9 0-3-8-7-6 3-8-1-9 8-4 3-8 9 1z' transform='translate(3.200 3) scale(.9)' fill='{rim}' {Pen}/><circle cx='32' cy='28' r='14' fill='{face}'/>";
}
