using Engine;
using Game;

namespace Tests;

public sealed class RatTests
{
    private readonly Canteen canteen = new();
    private readonly Village village;
    private readonly MainUI hud;

    public RatTests()
    {
        village = new Village([canteen]);
        DirectorManager.Instance.InitValue();
        hud = UIManager.Get<MainPanel>();
        GameManager.Instance.mainUI = hud;
        UIManager.Instance.ShowHome(hud);
        hud.Init();
        AbTest.Instance.ForceSetABValue(AbData.canteen_rat, 2);
    }

    private static double Now => Stage.Current.Clock.World.Now;
    private static int DrivenAway => Stage.Current.Saves.Get("DriveAwayMice", 0);

    private RatHole Hole => canteen.Node.FindAll<RatHole>().Single(hole => hole.Node.FindAll<Collider>().Any(box => box.Node.IsLive));

    [Fact]
    public void Once_stars_have_opened_it_rats_come_every_few_minutes_and_quick_fingers_earn_up_to_a_minute_of_income()
    {
        village.Stage.Play(seconds: 320);
        Assert.False(canteen.InRatTime);
        hud.UnlockMainUI("CanteenRat");
        for (int raid = 1; raid <= 3; raid++)
        {
            Assert.InRange(AwaitRats(), 180, 310);
            Assert.True(ButtonTips.HaveQueue(ButtonTips.TipsType.RatTips));
            float before = Village.Money, income = GameManager.Instance.GetIncome().GetValueFloat();

            for (int tap = 1; tap <= 4; tap++)
            {
                Assert.Equal((true, before), (canteen.InRatTime, Village.Money));
                GameManager.Instance.OnClick(village.Stage.Camera.ToScreen(Hole.Target + System.Numerics.Vector3.UnitY));
                village.Stage.Frame(1 / 60f);
            }

            Assert.False(canteen.InRatTime);
            Assert.InRange(Village.Money - before, (int)(income / 2), income + 1);
            Assert.Equal((raid, false), (DrivenAway, ButtonTips.HaveQueue(ButtonTips.TipsType.RatTips)));
        }
        Assert.Empty(village.Stage.Faults);
    }

    /// <summary>Families come one after another, and the player is busy elsewhere.</summary>
    [Fact]
    public void Nobody_is_served_or_seated_while_they_are_here_and_all_goes_on_when_they_have_had_enough()
    {
        hud.UnlockMainUI("CanteenRat");
        int families = 0;
        for (; !canteen.InRatTime; families++)
        {
            canteen.InBuilding(Village.Group(members: 2));
            for (double end = Now + 25; !canteen.InRatTime && Now < end;) village.Stage.Frame(1 / 60f);
        }
        int before = Village.Money;
        village.Stage.Play(seconds: 11);
        Assert.Equal((true, before), (canteen.InRatTime, Village.Money));
        Assert.Contains(CharacterManager.Instance.characters, person => person.GetNowAnimationName().StartsWith("Terrified", StringComparison.Ordinal));

        village.Stage.Play(seconds: 110);
        Assert.Equal((false, 0, 2 * families * Village.Price(BuildUnitId.CanteenCookIncome)), (canteen.InRatTime, DrivenAway, Village.Money));
        Assert.DoesNotContain(CharacterManager.Instance.characters, person => person.GetNowAnimationName().StartsWith("Terrified", StringComparison.Ordinal));
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void A_director_who_is_good_at_it_needs_two_seconds_and_goes_back_to_his_rounds()
    {
        DirectorManager.Instance.InitModel();
        DirectorManager.Instance.DirectorUpgradeFree(DirectorIds.Veit);
        hud.UnlockMainUI("CanteenRat");
        AwaitRats();
        var veit = village.Stage.Root.Find<DirectorAI>()!;
        Assert.Equal("RatTake", veit.GetNowAnimationName());

        Assert.InRange(village.Stage.Await(() => !canteen.InRatTime, frame: 1 / 60f), 1.8f, 2.1f);
        Assert.Equal(1, DrivenAway);
        var place = veit.Position;
        village.Stage.Play(seconds: 60);
        Assert.NotEqual(place, veit.Position);
        Assert.Empty(village.Stage.Faults);
    }

    private double AwaitRats() => village.Stage.Await(() => canteen.InRatTime, longest: 400, frame: 1 / 60f);
}
