using System.Numerics;
using Engine;
using Game;

namespace Tests;

/// <summary>
/// Looks at everybody in the house now and then. Nobody may stay for too long, stand about without a reason, be tired for long or pay for two shows.
/// </summary>
internal sealed class Census
{
    private const double LongestVisit = 900, LongestRest = 600, LongestNight = 600; // seconds
    private const double LongestTour = 1500, LongestPhase = 150;
    private const float Room = 9;

    private readonly Dictionary<Character, Seen> people = [];
    private readonly Dictionary<ShowHouse, (LiveHouseType Phase, double Since)> shows = [];
    private readonly HashSet<(ShowHouse, Character)> audience = [];

    /// <summary>Visitors who have gone home with a gift.</summary>
    public int Happy { get; private set; }

    /// <summary>Somebody has slept.</summary>
    public bool HasSlept { get; private set; }

    /// <summary>Everybody who has gone. The game should remember none of them.</summary>
    public List<WeakReference> Left { get; } = [];

    /// <summary>How many shows there have been in that building.</summary>
    public Dictionary<int, int> Shows { get; } = [];

    public void Look(double now)
    {
        foreach (int id in (int[])[BuildUnitId.LiveHouse, BuildUnitId.Park])
            if (BuildManager.Instance.GetBuild(id) is ShowHouse { unlock: true } house) Look(house, now);
        foreach (var person in CharacterManager.Instance.characters) Look(person, now);
        foreach (var person in people.Keys.Where(person => !person.Exists()).ToArray())
        {
            people.Remove(person);
            audience.RemoveWhere(seen => seen.Item2 == person);
            if (person.IsHappy) Happy++;
            Left.Add(new WeakReference(person));
        }
    }

    private void Look(ShowHouse house, double now)
    {
        var (phase, since) = shows.GetValueOrDefault(house, (house.liveHouseType, now));
        if (phase != house.liveHouseType)
        {
            since = now;
            if (phase == LiveHouseType.Run)
            {
                Shows[house.unitId] = Shows.GetValueOrDefault(house.unitId) + 1;
                var seated = house.Node.FindAll<LiveHouseSeat>().SelectMany(seat => seat.Visitors)
                    .Concat(house.Node.FindAll<ParkSeat>().Select(seat => seat.character).OfType<Character>());
                Assert.All(seated.Distinct(), visitor => Assert.True(audience.Add((house, visitor)), $"{visitor.Type} pays for a second show, now {now}"));
            }
        }
        shows[house] = (house.liveHouseType, since);
        if (house.liveHouseType != LiveHouseType.WaitToPlay) Assert.InRange(now - since, 0, LongestPhase);
    }

    private void Look(Character person, double now)
    {
        var seen = people.GetValueOrDefault(person, new(now, person.Position, now, now));
        if (Vector3.Distance(seen.At, person.Position) > 0.5f) seen = seen with { At = person.Position, Since = now };
        if (person.PhysicalStrength > 0) seen = seen with { Strong = now };
        people[person] = seen;
        HasSlept |= person.isSleep;

        bool isLost = person.Type switch
        {
            CharacterType.patient => now - seen.Came > LongestVisit,
            CharacterType.Civilian => now - seen.Came > LongestVisit || now - seen.Since > LongestRest,
            CharacterType.VIP => now - seen.Came > LongestTour || now - seen.Since > LongestRest,
            CharacterType.Nun => now - seen.Strong > LongestNight || (now - seen.Since > LongestRest && !HandsOutGifts(seen.At)),
            _ => false,
        };
        Assert.False(isLost, $"{person.Type} {person.GetNowAnimationName()}, now {now}: {seen}");
    }

    // She stays where she is. All others are needed now and then.
    private static bool HandsOutGifts(Vector3 at) => Vector3.Distance(BuildManager.Instance.GetBuild(BuildUnitId.GiftReception)!.Position, at) < Room;

    /// <summary>When somebody came, where he is and since when, and when he was last not tired.</summary>
    private readonly record struct Seen(double Came, Vector3 At, double Since, double Strong);
}
