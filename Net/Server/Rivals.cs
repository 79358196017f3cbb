using System.Collections.Immutable;
using System.Numerics;

namespace Net;

/// <summary>
/// Invented players who take part in every fair. One knows them after a while: who is good, who only now and then, and when each of them sleeps. What they
/// reach follows from the number of the fair and from how much of it is over, never from what the player does: a player who earns more comes further up.
/// </summary>
public static class Rivals
{
    /// <summary>What they are called, the strongest first. All names are different.</summary>
    public static readonly ImmutableArray<string> Names =
    [
        "Dorothea", "Apollonia", "Honora", "Walburga", "Ursula", "Elias", "Cecilia", "Edith", "Clemens", "Petronella", "Rosalia", "Irmgard",
        "Benedict", "Adelheid", "Gisela", "Quentin", "Constance", "Hilda", "Theodor", "Odilia", "Fidelis", "Lucius", "Kilian", "Felicity", "Jutta",
        "Beata", "Leocadia", "Laurence", "Magnus", "Alba", "Agnes", "Cuthbert", "Mechthild", "Scholastica", "Ignatius", "Barnabas", "Oswald",
        "Anselm", "Amalia", "Isidor", "Brigid", "Hedwig",
    ];

    // A player who comes often earns some 45 trillion in a whole fair, one who comes now and then 2, and a rare guest a few billion.
    private const double Winner = 60e12, Lead = 1.35;

    // Money grows faster and faster: a third of the time brings a fiftieth.
    private const double Growth = 3.5;

    // How many days a fair has, and the part of each for which everybody is awake.
    private const double Days = 3, Awake = 0.65;

    private const int Icons = 10, LongestScore = 400;
    private const double Form = 9; // how many places somebody can lose in a bad week

    /// <summary>The ranking of a fair with the player in it, the best first.</summary>
    internal static RankingData[] Rank(long fair, double progress, Account player, string score)
    {
        var luck = new Random((int)fair);
        var rows = Names.Select((name, strength) => (Row: new RankingData { GuestId = $"R{strength + 1}", Name = name, IconId = strength % Icons + 1 },
                Place: strength + Form * luck.NextDouble(), Lateness: luck.NextDouble()))
            .OrderBy(rival => rival.Place).ToArray()
            .Select((rival, place) => (rival.Row, Score: new BigInteger(Winner / Math.Pow(Lead, place) * Math.Pow(GetWork(progress, rival.Lateness), Growth))))
            .Append((Row: new RankingData { GuestId = player.Id, Name = player.Name, IconId = player.Icon }, Score: Read(score)))
            .OrderByDescending(row => row.Score).ToArray();
        for (int i = 0; i < rows.Length; i++) (rows[i].Row.Rank, rows[i].Row.Score) = (i + 1, $"{rows[i].Score}");
        return [.. rows.Select(row => row.Row)];
    }

    /// <summary>How much of his work somebody has done who goes to bed so late: it rests while he sleeps.</summary>
    private static double GetWork(double progress, double lateness)
    {
        return (CountAwake(lateness + Days * progress) - CountAwake(lateness)) / (Days * Awake);

        static double CountAwake(double days) => Math.Floor(days) * Awake + Math.Min(days - Math.Floor(days), Awake);
    }

    private static BigInteger Read(string score) => score.Length < LongestScore && BigInteger.TryParse(score.Split('.')[0], out var whole) ? whole : 0;
}
