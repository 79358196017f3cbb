using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class SignTests
{
    private readonly Stage stage = new();

    private bool StartsAnew => stage.Log.Lines.Any(line => line.Contains("the world starts anew"));

    [Fact]
    public void A_bar_fills_in_its_time_seen_or_not_and_hides_itself_only_when_it_is_full()
    {
        int done = 0;
        Bar half = SceneCanvas.Instance.GetBar(), full = SceneCanvas.Instance.GetBar();
        half.SetBar(0, 0.5f, 3).Then(() => done++);
        full.SetBar(0, 1, 3).Then(() => done++);
        stage.Root.Active = false;
        stage.Play(seconds: 2.9f);
        Assert.Equal((0, true), (done, full.Active));
        stage.Play(seconds: 0.2f);

        Assert.Equal((2, true, false), (done, half.Active, full.Active));
        Assert.Equal(0.5f, half.GetFillAmount());
    }

    [Theory]
    [InlineData(6, false, true)]
    [InlineData(5, false, false)]
    [InlineData(6, true, false)] // they wait for something and say so
    public void A_world_in_which_many_bars_stand_still_starts_anew(int bars, bool isWaiting, bool startsAnew)
    {
        LoadingManager.isLoadSceneFinish = true;
        for (int i = 0; i < bars; i++)
        {
            var bar = SceneCanvas.Instance.GetBar();
            bar.Show();
            bar.EventPause(!isWaiting);
        }
        stage.Play(seconds: 25);

        Assert.Equal(startsAnew, StartsAnew);
    }

    [Fact]
    public void A_world_whose_bars_move_goes_on_at_any_speed()
    {
        LoadingManager.isLoadSceneFinish = true;
        for (int i = 0; i < 10; i++) SceneCanvas.Instance.GetBar().SetBar(0, 1, 1000);
        stage.Clock.Speed = 20;
        for (int i = 0; i < 30; i++) stage.Frame(0.3f);

        Assert.False(StartsAnew);
    }

    [Fact]
    public void No_sign_looks_out_from_behind_an_open_sheet_and_those_beside_it_stay()
    {
        var house = new House();
        GameManager.Instance.OpenUpgradeUIByRay(BuildUnitId.CanteenSeatingNumber);
        house.Stage.Play(seconds: 1);
        var sheet = UIManager.Get<UpgradePanel>().Node.Find<Card>()!;
        var (middle, edge) = (sheet.ScreenPoint, sheet.ScreenPoint + sheet.Size.Y / 2 * Vector2.UnitY);

        Assert.Equal((0, 0, 1), (Clearness(middle), Clearness(edge), Clearness(edge + 100 * Vector2.UnitY)));
        UIManager.Close<UpgradePanel>();
        house.Stage.Play(seconds: 1);
        Assert.Equal((1, 1), (Clearness(middle), Clearness(edge)));

        float Clearness(Vector2 at) => house.Stage.Drawables.Clearness(at - new Vector2(30), at + new Vector2(30));
    }
}
