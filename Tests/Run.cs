using System.Numerics;
using Engine;
using Game;

namespace Tests;

/// <summary>One run of the whole program, from its launch on.</summary>
internal sealed class Run
{
    private const float LongestStart = 30;

    public Run(Saves? saves = null, RemoteConfiguration? remote = null, DateTime? start = null, int seed = 1, bool isGreeted = false)
    {
        Now = start ?? new DateTime(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);
        Stage = new Stage(new Clock { Wall = () => Now }, saves) { Random = new Random(seed) };
        if (remote is not null) Stage.Root.Add(new SDKGAAnalytics { Remote = remote });
        if (!isGreeted) NoviceGuidance.Skip(Worlds.First);
        Scenes.Launch();
    }

    public Stage Stage { get; }

    /// <summary>The clock on the wall.</summary>
    public DateTime Now { get; set; }

    /// <summary>Nothing covers the world any more.</summary>
    public static bool IsInWorld => !GameManager.IsNull() && GameManager.Instance.isInitComplete && LoadingManager.isLoadingFinish;

    /// <summary>Where the finger points that shows a player what to press.</summary>
    public Vector2? Shown
    {
        get
        {
            Stage.Screen.Arrange();
            var finger = Stage.Screen.Node.FindAll<TaskFinger>().LastOrDefault(finger => finger.IsSeen);
            return finger?.Node.Parent!.Find<Widget>()!.ScreenPoint;
        }
    }

    /// <summary>Where time only has to pass, longer frames do.</summary>
    public void Play(float seconds, float frame = 1 / 60f)
    {
        for (double end = Stage.Clock.Real.Now + seconds; Stage.Clock.Real.Now < end;) Frame(frame);
    }

    /// <summary>Plays until the player can play, and returns after how many seconds.</summary>
    public float Enter()
    {
        double begun = Stage.Clock.Real.Now;
        do Frame();
        while (!IsInWorld && Stage.Clock.Real.Now - begun < LongestStart);
        Assert.True(IsInWorld);
        return (float)(Stage.Clock.Real.Now - begun);
    }

    /// <summary>The player does something else for a while, and the game rests.</summary>
    public void Pause(float seconds)
    {
        Stage.Device.Pause(true);
        Now = Now.AddSeconds(seconds);
        Stage.Device.Pause(false);
    }

    public void Press(Vector2 place) => Drag(place, default);

    public void Drag(Vector2 from, Vector2 way)
    {
        Stage.Input.Move(from);
        Stage.Input.Press();
        Frame();
        Stage.Input.Move(from + way);
        Frame();
        Stage.Input.Release();
        Frame();
    }

    public void Frame(float seconds = 1 / 60f)
    {
        Stage.Frame(seconds);
        Now = Now.AddSeconds(seconds);
    }
}
