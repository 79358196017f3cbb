using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class DirectorTests
{
    private readonly House house = new();

    private static DirectorManager Directors => DirectorManager.Instance;
    private static Director Anselm => Directors.GetDiretor(DirectorIds.Anselm)!;

    [Fact]
    public void A_director_with_enough_cards_is_hired_and_for_coins_too_he_rises()
    {
        Directors.AddDirectorCards(DirectorIds.Anselm, Anselm.GetCurLevelNeedCardCount());
        Directors.AddDirectorCards(DirectorIds.Kuno, 100); // there is no farm yet
        house.Open();
        Directors.InitPanel();
        Assert.Equal(1, house.Waiting(RedDotTag.DirectorUpgrade));

        Open();
        Press<DirectorUpgardePanel>();
        Assert.Equal((1, 0), (Anselm.level, Anselm.exp));
        Press<DirectorUpgardePanel>(); // he is still celebrating
        house.Stage.Play(seconds: 3);
        Assert.False(UIManager.IsOpen<ResourcesTips>());

        Directors.AddDirectorCards(DirectorIds.Anselm, Anselm.GetCurLevelNeedCardCount());
        House.Give(ResourcesType.Coin, Anselm.GetCurLevelNeedCoinCount() + 1);
        Press<DirectorUpgardePanel>();
        Assert.Equal((2, 1, 0), (Anselm.level, G.dc.GetItemInt(G.COIN), house.Waiting(RedDotTag.DirectorUpgrade)));
        Assert.Empty(house.Stage.Faults);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(10_000, 2)]
    public void What_he_lacks_can_be_had_for_diamonds(int diamonds, int level)
    {
        Directors.DirectorUpgradeFree(DirectorIds.Anselm);
        Directors.AddDirectorCards(DirectorIds.Anselm, 1);
        House.Give(ResourcesType.Diamond, diamonds);
        var (cards, coins) = (Anselm.GetCurLevelNeedCardCount(), Anselm.GetCurLevelNeedCoinCount());

        Open();
        Press<DirectorUpgardePanel>();
        Press<ResourcesTips>();
        Assert.Equal((level, level == 2 ? 0 : 1), (Anselm.level, Anselm.exp));
        int price = (cards - 1) * G.dc.gd.diamondsValue.rareCard + coins * G.dc.gd.diamondsValue.coin;
        Assert.Equal(level == 2 ? diamonds - price : 0, G.dc.GetItemInt(G.DIAMOND));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void The_list_shows_those_whose_building_is_open_and_by_building()
    {
        UIManager.Open<DirectorPanel>();
        house.Stage.Play(seconds: 0.5f);
        var tabs = UIManager.Get<DirectorPanel>().Node.Find<Tabs>()!;
        int all = Shown();

        tabs.Open(1);
        Assert.InRange(Shown(), 1, all - 1);
        Assert.DoesNotContain(Directors.GetShownDirectors(), director => director.directorData.OnBuildId == BuildUnitId.Farm);

        UIManager.Close<DirectorPanel>();
        UpgradeManager.Instance.ShowUIFormUnitId(BuildUnitId.CanteenCookIncome);
        house.Stage.Play(seconds: 0.5f);
        Assert.Equal(0, Shown());
        house.Stage.Screen.Node.Find<DirectorTab>()!.Clicked!();
        Assert.Equal(Directors.GetDirectorsByBuilding(BuildUnitId.Canteen).Count, Shown());
        Assert.Empty(house.Stage.Faults);

        int Shown()
        {
            house.Stage.Screen.Arrange();
            return house.Stage.Screen.Node.FindAll<DirectorCard>().Count(card => card.IsSeen);
        }
    }

    [Fact]
    public void He_waits_before_his_building_and_then_strolls_through_it()
    {
        var stage = new Stage();
        bool isOpen = false;
        var rounds = new DirectorRounds(default, () => isOpen);
        stage.Root.Add(new Scenery(mesh =>
        {
            mesh.Box(new(0, -1, 0), new(20, 1, 20), Palette.Stone);
            mesh.Box(Vector3.Zero, new(1, 1, 9), Palette.Stone); // a wall in the middle
        }));
        var people = new[] { DirectorIds.Anselm, DirectorIds.Veit }.Select(id => stage.Root.Add(new DirectorAI(id, rounds))).ToArray();

        stage.Play(seconds: 30);
        Assert.All(people, one => Assert.InRange(one.Position.Z, -7, -6));

        isOpen = true;
        stage.Play(seconds: 1);
        var sides = people.Select(one => MathF.Sign(one.Position.X)).ToArray();
        var seen = new HashSet<Vector3>();
        for (int i = 0; i < 300; i++)
        {
            stage.Play(seconds: 1);
            Assert.All(people, one => Assert.InRange(one.Position.Length(), 0.5f, 6));
            Assert.NotEqual(people[0].Position, people[1].Position);
            Assert.Equal(sides, people.Select(one => MathF.Sign(one.Position.X))); // nobody goes through a wall
            if (!people[0].IsWalking) seen.Add(people[0].Position);
        }
        Assert.True(seen.Count > 3);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void He_walks_out_of_what_is_put_up_where_he_stands()
    {
        var stage = new Stage { Random = new Random(1) };
        stage.Root.Add(new Scenery(mesh => mesh.Box(new(0, -1, 0), new(20, 1, 20), Palette.Stone)));
        var director = stage.Root.Add(new DirectorAI(DirectorIds.Anselm, new DirectorRounds(default, () => true)));
        stage.Play(seconds: 1);
        stage.Await(() => !director.IsWalking);
        stage.Root.Add(new Scenery(mesh => mesh.Box(director.Position, new(1.5f, 1, 1.5f), Palette.Stone)));
        Assert.Null(stage.NavMesh.Nearest(director.Position, 0));

        stage.Play(seconds: 30);
        Assert.NotNull(stage.NavMesh.Nearest(director.Position, 0));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void What_a_director_can_do_is_felt_in_the_house()
    {
        var hall = new Hall(isQuiet: false);
        var canteen = Canteen.Here!;
        var abilities = new (int Who, Func<float> Feel, float Grows)[]
        {
            (DirectorIds.Ida, () => hall.Reception.WaitTimeGo, 2),
            (DirectorIds.Anselm, () => canteen.TakeTime + canteen.EatTime, 0.6f),
            (DirectorIds.Zeno, () => AdsCtrl.LastsFor(ADSTag.Ads_Hunger), 2),
            (DirectorIds.Nepomuk, () => OfflinePanel.GetLongest(), 2.25f),
            (DirectorIds.Fips, () => Enumerable.Range(0, 200).Average(_ => GameManager.Instance.AdsMoneyResult().GetValueFloat()), 2),
        };
        foreach (var (who, feel, grows) in abilities)
        {
            float before = feel();
            Teach(who);
            Assert.InRange(feel() / before, 0.9f * grows, 1.1f * grows);
        }
        Assert.Empty(hall.Stage.Faults);
    }

    [Fact]
    public void For_the_watchman_the_bell_rings_itself_and_for_the_porter_some_families_bring_another_one()
    {
        const int Calls = 40;
        var hall = new Hall(isQuiet: false);
        var bell = (CivilianButton)GameManager.Instance.mainUI!.GetTag(CivilianButton.Name)!;
        Teach(DirectorIds.Nepomuk);
        hall.Await(() => !bell.isTime, longest: 2);
        int heard = Heard();
        hall.Stage.Play(seconds: 60); // it rests for 27
        Assert.Equal((heard + 2, false), (Heard(), bell.isTime));

        Teach(DirectorIds.Emil);
        int before = Families();
        for (int i = 0; i < Calls; i++) bell.BtnClick(cameramove: false);
        Assert.InRange(Families() - before, 1.25 * Calls, 1.75 * Calls);
        Assert.Empty(hall.Stage.Faults);

        int Heard() => hall.Stage.Saves.Get("NewCivilian", 0);
        static int Families() => House.People(CharacterType.Civilian).Count(person => person.FollowCharacter is null);
    }

    [Theory]
    [InlineData(DirectorIds.Anselm, "Soup")]
    [InlineData(DirectorIds.Zeno, "Seats 1")]
    [InlineData(DirectorIds.Kunibert, "Swordsmith")]
    public void A_director_names_what_he_helps(int director, string name) => Assert.Equal(name, Directors.GetDiretor(director)!.GetEffectName(0).ToString());

    private static void Teach(int director)
    {
        while (!Directors.GetDiretor(director)!.IsFullLevel()) Directors.DirectorUpgradeFree(director);
    }

    private void Open()
    {
        UIManager.Open<DirectorUpgardePanel>(panel => panel.Director = Anselm);
        house.Stage.Play(seconds: 0.5f);
    }

    private void Press<T>() where T : PanelBase
    {
        UIManager.Get<T>().Node.FindAll<PriceButton>().First(button => button.IsSeen).Clicked!();
        house.Stage.Play(seconds: 0.5f);
    }
}
