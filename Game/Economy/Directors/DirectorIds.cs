namespace Game;

/// <summary>Who is who among the directors, in saves, tables and texts. Epic are Clara, Valentin, Mira and Felicitas.</summary>
public static class DirectorIds
{
    public const int
        // The pay of one building each.
        Emil = 1, // reception
        Ida = 2, // church
        Anselm = 3, // canteen
        Kuno = 6, // farm
        Rosa = 7, // reception of the VIP dormitory
        Barnabas = 8, // brewing house
        Zeno = 9, // live house
        Blum = 10, // medical room
        Fips = 11, // park
        Kunibert = 12, // arsenal
        Wilma = 13, // library

        // Less time: for the sleep of nuns, carriages and handcarts.
        Otto = 4,
        Alois = 15,
        Toni = 16,

        // The whole house.
        Clara = 5, // all civilian buildings, from the church
        Valentin = 14, // all VIP buildings, from the VIP dormitory
        Mira = 17, // the stamina of the nuns, from the live house
        Veit = 18, // tip box
        Nepomuk = 19, // time away, and the bell
        Felicitas = 1002; // only the wheel brings her
}
