using Engine;
using Game;

namespace Tests;

public sealed class DayTests
{
    [Fact]
    public void The_hour_of_a_world_moves_its_light_and_goes_on_while_the_player_is_away()
    {
        var saves = new Saves();
        var run = new Run(saves);
        run.Enter();
        var light = run.Stage.Drawables.Light;
        Assert.InRange(GameTimeCtrl.Instance.NowDayTime, 6, 6.5f);
        Assert.Equal(0, light.Night, 0.2f);

        var parts = new List<DayPart>();
        run.Stage.Root.Add(new Clockwork(parts));
        run.Play(seconds: 45 * 15, frame: 0.1f);
        Assert.Equal([DayPart.Afternoon, DayPart.Night], parts);
        Assert.Equal(1, light.Night);

        var later = new Run(saves, start: run.Now.AddSeconds(45 * 12)); // half a day
        later.Enter();
        Assert.InRange(GameTimeCtrl.Instance.NowDayTime, 9, 9.8f);
        Assert.Equal(0, later.Stage.Drawables.Light.Night);
        Assert.Empty(later.Stage.Faults);
    }

    [Theory]
    [InlineData(2, WorkdayPhase.Sleep, 0, 6.5f)]
    [InlineData(6.6f, WorkdayPhase.Morning, 6.5f, 7)]
    [InlineData(7, WorkdayPhase.Work, 7, 13)]
    [InlineData(13.4f, WorkdayPhase.Sleep, 13, 13.5f)]
    [InlineData(23, WorkdayPhase.Work, 14, 24)]
    public void The_working_day_is_a_ring(float hour, WorkdayPhase phase, float from, float to)
    {
        var routine = new DayRoutine(["24:00/Sleep", "07:00/Work", "13:00/Sleep", "14:00/Work"]);
        Assert.Equal((phase, (from, to)), (routine.At(hour), routine.Span(hour)));

        var late = new DayRoutine(["22:00/Sleep", "06:00/Work"]); // over midnight
        Assert.Equal((WorkdayPhase.Sleep, (-2f, 5.5f)), (late.At(3), late.Span(3)));
    }

    private sealed class Clockwork(List<DayPart> parts) : Component
    {
        protected override void OnCreate() => Hear<DayPartBegun>(news => parts.Add(news.Part));
    }
}
