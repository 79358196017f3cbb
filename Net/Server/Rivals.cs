using System.Collections.Immutable;
using System.Numerics;

namespace Net;

/// <summary>
/// Invented players who take part in a fair. Who they are and what they reach follows from its number and from how much of it is over,
/// never from what the player does: whoever earns more comes further up.
/// </summary>
public static class Rivals
{
    // A player who comes often earns some 45 trillion in a whole fair, one who comes now and then 2, and a rare guest a few billion.
    private const double Winner = 60e12, Lead = 1.35;

    // Money grows faster and faster: a third of the time brings a fiftieth.
    private const double Growth = 3.5;

    private const int Icons = 10;

    /// <summary>What they are called. All names are different.</summary>
    public static readonly ImmutableArray<string> Names =
    [
        "Adelheid", "Agnes", "Alba", "Amalia", "Anselm", "Apollonia", "Barnabas", "Beata", "Benedict", "Brigid", "Cecilia", "Clemens", "Constance",
        "Cuthbert", "Dorothea", "Edith", "Elias", "Felicity", "Fidelis", "Gisela", "Hedwig", "Hilda", "Honora", "Ignatius", "Irmgard", "Isidor",
        "Jutta", "Kilian", "Laurence", "Leocadia", "Lucius", "Magnus", "Mechthild", "Odilia", "Oswald", "Petronella", "Quentin", "Rosalia",
        "Scholastica", "Theodor", "Ursula", "Walburga",
    ];

    /// <summary>The ranking of a fair with the player in it, the best first.</summary>
    internal static RankingData[] Rank(long fair, double progress, Account player, string score)
    {
        var luck = new Random((int)fair);
        var order = Names.ToArray();
        luck.Shuffle(order);
        var rows = order.Select((name, place) => (Row: new RankingData { GuestId = $"R{place + 1}", Name = name, IconId = luck.Next(1, Icons + 1) },
                Score: new BigInteger(Winner / Math.Pow(Lead, place) * (0.9 + 0.2 * luck.NextDouble()) * Math.Pow(progress, Growth))))
            .Append((Row: new RankingData { GuestId = player.Id, Name = player.Name, IconId = player.Icon }, Score: Read(score)))
            .OrderByDescending(row => row.Score).ToArray();
        for (int i = 0; i < rows.Length; i++) (rows[i].Row.Rank, rows[i].Row.Score) = (i + 1, $"{rows[i].Score}");
        return [.. rows.Select(row => row.Row)];
    }

    private static BigInteger Read(string score) => BigInteger.TryParse(score.Split('.')[0], out var whole) ? whole : 0;
}
