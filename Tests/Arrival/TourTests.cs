using Engine;
using Game;

namespace Tests;

public sealed class TourTests
{
    // A family that waits as long as it can and then sees everything.
    private const double LongestVisit = 420;

    [Theory]
    [InlineData(60, 1)]
    [InlineData(10, 1)]
    [InlineData(30, 4)]
    public void Families_come_in_are_led_through_the_house_and_leave_happy_at_every_speed(int framesPerSecond, float speed)
    {
        var stage = new Stage { Random = new Random(1) };
        stage.Load(() => Scenes.Open(2));
        stage.Clock.Speed = speed;
        var came = new Dictionary<Character, double>();
        int happy = 0;

        while (stage.Clock.World.Now < 900)
        {
            for (int i = 0; i < framesPerSecond; i++) stage.Frame(1f / framesPerSecond);
            double now = stage.Clock.World.Now;
            foreach (var visitor in CharacterManager.Instance.characters.Where(person => person.Type == CharacterType.Civilian)) came.TryAdd(visitor, now);
            foreach (var (visitor, since) in came)
            {
                if (visitor.Exists())
                {
                    Assert.True(now - since < LongestVisit, $"{visitor.GetNowAnimationName()} at {visitor.Position} since {since}");
                    continue;
                }
                came.Remove(visitor);
                if (visitor.IsHappy) happy++;
            }
        }

        Assert.InRange(happy, 10, int.MaxValue);
        Assert.Empty(stage.Faults);
    }
}
