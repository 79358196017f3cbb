using Engine;
using Game;

namespace Tests;

public sealed class FirstStepsTests
{
    [Fact]
    public void A_newcomer_is_shown_where_to_buy_until_he_looks_there()
    {
        var hall = new Hall(isQuiet: false);
        var steps = hall.Stage.Root.Find<FirstSteps>()!;
        hall.Await(() => steps.Shown is not null, longest: 10);

        GameManager.Instance.OnClick(hall.Stage.Camera.ToScreen(steps.Shown!.Position));
        hall.Stage.Play(seconds: 1);
        Assert.Null(steps.Shown);
        Assert.Equal(BuildUnitId.Reception, UpgradeManager.Instance.SelectBuildingId);
    }
}
