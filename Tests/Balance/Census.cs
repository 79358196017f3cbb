using System.Numerics;
using Engine;
using Game;

namespace Tests;

/// <summary>Looks at everybody in the house now and then. Nobody may stay for too long, stand about without a reason or be tired for long.</summary>
internal sealed class Census
{
    private const double LongestVisit = 900, LongestRest = 600, LongestNight = 600; // seconds
    private const float Room = 9;

    private readonly Dictionary<Character, Seen> people = [];

    /// <summary>Visitors who have gone home with a gift.</summary>
    public int Happy { get; private set; }

    /// <summary>Somebody has slept.</summary>
    public bool HasSlept { get; private set; }

    /// <summary>Everybody who has gone. The game should remember none of them.</summary>
    public List<WeakReference> Left { get; } = [];

    public void Look(double now)
    {
        foreach (var person in CharacterManager.Instance.characters) Look(person, now);
        foreach (var person in people.Keys.Where(person => !person.Exists()).ToArray())
        {
            people.Remove(person);
            if (person.IsHappy) Happy++;
            Left.Add(new WeakReference(person));
        }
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
            CharacterType.Civilian => now - seen.Came > LongestVisit || now - seen.Since > LongestRest,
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
