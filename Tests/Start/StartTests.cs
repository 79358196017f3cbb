using Engine;
using Game;

namespace Tests;

public sealed class StartTests
{
    [Fact]
    public void A_new_player_gets_from_nothing_into_the_second_world()
    {
        var stage = new Stage();
        Scenes.Launch();
        int frames = 0;
        while (frames < 600 && (GameManager.IsNull() || !LoadingManager.isLoadingFinish)) {
            stage.Frame(1 / 60f);
            frames++;
        }

        Assert.Empty(stage.Faults);
        Assert.InRange(frames / 60f, 3, 6);
        Assert.Equal((2, true), (GameManager.Instance.WorldId, GameManager.Instance.isInitComplete));
    }
}
