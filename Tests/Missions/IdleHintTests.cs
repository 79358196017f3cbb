using Game;

namespace Tests;

public sealed class IdleHintTests
{
    private const float Idle = 8;

    private readonly Run run = new();
    private readonly IdleHint hint;

    public IdleHintTests()
    {
        run.Enter();
        hint = run.Stage.Root.Find<IdleHint>() ?? run.Stage.Screen.Node.Find<IdleHint>()!;
    }

    [Fact]
    public void The_finger_points_only_at_what_can_be_done_now_and_comes_back_when_another_has_used_it()
    {
        run.Play(Idle);
        var task = Assert.IsType<TaskItem>(hint.Target);
        Assert.True(MissionManager.CanAdvance(task.Mission!));

        GuideMaskController.Instance.Point(GameManager.Instance.mainUI!.GetTag("Star"));
        run.Play(Idle);
        Assert.Null(hint.Target); // somebody else is telling something
        GuideMaskController.Instance.EndGuide();
        run.Play(Idle);
        Assert.NotNull(hint.Target);

        run.Press(hint.Target!.ScreenPoint);
        Assert.Null(hint.Target); // he has followed it
        run.Play(seconds: 1);
        Assert.NotNull(run.Shown); // on the button that buys it
        Wallet.Pay(ResourcesType.Money, G.dc.GetItems(G.MONEY), "Test");
        run.Frame();
        Assert.Null(run.Shown);
        Assert.Empty(run.Stage.Faults);
    }
}
