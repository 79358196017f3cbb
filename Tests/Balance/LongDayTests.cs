using Engine;
using Game;
using Play;

namespace Tests;

public sealed class LongDayTests
{
    private const double LongestVisit = 600;
    private const int Minutes = 60, Visitors = 15, Remembered = 100;

    [Theory, Trait("Category", "Long")]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    public void In_an_hour_of_a_full_house_nobody_gets_lost_and_who_has_left_is_forgotten(float speed)
    {
        var stage = new Stage { Random = new Random(1) };
        Gallery.Grown(stage);
        stage.Clock.Speed = speed;
        int nuns = People(CharacterType.Nun).Count();
        var left = new List<WeakReference>();
        Follow(stage, speed, left);

        GC.Collect();
        Assert.InRange(left.Count(visitor => visitor.IsAlive), 0, Remembered);
        Assert.Equal(nuns, People(CharacterType.Nun).Count());
        Assert.Empty(stage.Faults);
    }

    private static void Follow(Stage stage, float speed, List<WeakReference> left)
    {
        var came = new Dictionary<Character, double>();
        for (int minute = 1, happy = 0; minute <= Minutes; minute++)
        {
            stage.Play(seconds: 60 / speed);
            double now = stage.Clock.World.Now;
            foreach (var visitor in People(CharacterType.Civilian)) came.TryAdd(visitor, now);
            foreach (var (visitor, since) in came)
            {
                if (visitor.Exists())
                {
                    Assert.True(now - since < LongestVisit, $"{visitor.GetNowAnimationName()} at {visitor.Position} since {since}");
                    continue;
                }
                if (visitor.IsHappy) happy++;
                came.Remove(visitor);
                left.Add(new WeakReference(visitor));
            }
            if (minute % 10 == 0) Assert.InRange(happy, minute * Visitors, int.MaxValue);
        }
    }

    private static IEnumerable<Character> People(CharacterType type) => CharacterManager.Instance.characters.Where(person => person.Type == type);
}
