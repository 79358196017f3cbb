using Game;

namespace Tests;

public sealed class LearningTests
{
    private static readonly int Orchard = Workshops.Orchard.Id;

    private readonly Fair fair = new();

    private static EventDirector Kuno => EventDirectorMgr.Instance.directors[0];
    private static EventBuildingStagingData Trees => EventUpgradeMgr.Instance.BuildingDic[Orchard];
    private static int Experience => G.dc.GetItemInt(nameof(ResourcesType.ActivityDirectorExp));

    [Fact]
    public void What_a_director_has_learnt_multiplies_the_goods_and_opens_places_for_as_long_as_the_event_lasts()
    {
        fair.Enter((Orchard, 2), (BuildUnitId.GetMainUnit(Orchard), 35));
        Assert.Equal((4, 3, "2"), (Trees.MaxPeopleNumber, Trees.OpenPeopleNumber, string.Join(",", Trees.LockPeopleLimit)));
        float before = Trees.GetCreateNumber().GetValueFloat();

        House.Give(ResourcesType.ActivityDirectorExp, 240 + 431);
        Assert.True(Kuno.UpgradeBtnClick());
        Assert.False(Kuno.UpgradeBtnClick());
        Assert.Equal((2, 431), (Kuno.CurLevel, Experience));
        Assert.Equal(1.3f * before, Trees.GetCreateNumber().GetValueFloat(), 1f);
        fair.Enter();
        Assert.Equal((4, 0, 0), (Trees.OpenPeopleNumber, Trees.LockPeopleLimit.Count, Trees.NextPlaceLevel)); // the next place waits for more trees
        Assert.Equal(1.3f * before, Trees.GetCreateNumber().GetValueFloat(), 1f);

        fair.Stage.Saves.Set($"{ActivitySave.A_Directore}1", 99);
        fair.Enter();
        Assert.Equal((10, false), (Kuno.CurLevel, Kuno.UpgradeBtnClick()));
        Assert.Empty(fair.Stage.Faults);
    }

    [Fact]
    public void Each_skill_helps_as_soon_as_it_is_learnt()
    {
        House.Give(ResourcesType.SkillBook, 1_000_000);
        House.Give(ResourcesType.Money, 1_000_000);
        Assert.True(EventWarehouseMgr.Instance.warehouses[0].BtnClick());
        Assert.All(EventSkillMgr.Instance.SkillDataList, skill =>
        {
            var before = Look();
            Assert.True(skill.UpgradeBtnClick());
            Assert.NotEqual(before, Look());
        });

        static string Look() => string.Join(" ", EventWarehouseMgr.Instance.warehouses.SelectMany(barn => (Currency[])[barn.Price, barn.NowVehicleLoad])
            .Append(Trees.UpgradeCost.GetResourcesCurrency()).Append(Trees.GetDirectorExp()).Select(amount => amount.GetValueNumber()));
    }

    [Theory]
    [InlineData(0.1f, 2)]
    [InlineData(0.25f, 2)]
    [InlineData(0.45f, 4)]
    public void A_director_learns_on_for_as_long_as_the_button_is_held(float seconds, int level)
    {
        House.Give(ResourcesType.ActivityDirectorExp, 1_000_000);
        Kuno.Show();
        fair.Stage.Play(seconds: 0.5f);
        fair.Hold<EventDirectorUpgardePanel>(seconds);
        Assert.Equal(level, Kuno.CurLevel);
        Assert.Empty(fair.Stage.Faults);
    }

    [Fact]
    public void Closing_the_panel_ends_the_purchase()
    {
        House.Give(ResourcesType.ActivityDirectorExp, 1_000_000);
        Kuno.Show();
        fair.Stage.Play(seconds: 0.5f);
        fair.Stage.Screen.Arrange();
        fair.Stage.Screen.Press(UIManager.Get<EventDirectorUpgardePanel>().Node.Find<PriceButton>()!.ScreenPoint);
        fair.Stage.Play(seconds: 0.15f);
        UIManager.Close<EventDirectorUpgardePanel>();
        fair.Stage.Play(seconds: 1);
        Assert.Equal(1, Kuno.CurLevel);
    }
}
