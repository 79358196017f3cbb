using Engine;
using Game;

namespace Tests;

public sealed class ArsenalTests
{
    private const int Smith = BuildUnitId.ArsenalWeapon1Income1, Second = BuildUnitId.ArsenalWeapon1Income2, ShieldSmith = BuildUnitId.ArsenalWeapon2Income1;

    private readonly Arsenal arsenal = new();

    [Fact]
    public void A_smith_fills_his_shelf_and_waits_and_every_soldier_pays_for_what_he_takes()
    {
        var village = new Village([arsenal], (BuildUnitId.Arsenal, 1), (BuildUnitId.ArsenalWeapon1ShopCapacity, 1));
        var shelf = Shelf(0);
        village.Stage.Play(seconds: 300);
        Assert.Equal((2, 2, 0), (shelf.NowCapacity, Saved(village, Smith), Village.Money));
        Assert.Equal(Load.Weapon, House.People(CharacterType.ArsenalMaker).Single().Load);

        var leader = Soldiers(3);
        arsenal.InBuilding(leader);
        Assert.Empty(leader.CList); // each shops by himself
        village.Stage.Play(seconds: 120);

        Assert.Equal(2 * Pay(Smith), Village.Money); // the third came too late
        Assert.Equal(shelf.NowCapacity, Saved(village, Smith));
        Assert.Empty(House.People(CharacterType.Soldier)); // they have gone home
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void What_lay_on_a_shelf_lies_there_again_and_pays_what_its_own_smith_is_worth()
    {
        var village = new Village([arsenal], (BuildUnitId.ArsenalWeapon1ShopCapacity, 2), (Second, 3));
        village.Stage.Saves.Set($"weapon1_{Smith}_2", 1);
        village.Stage.Saves.Set($"weapon1_{Second}_2", 2);
        UpgradeManager.Instance.BuildingDic[BuildUnitId.Arsenal].FinishUnlock();
        village.Stage.Play(seconds: 1);
        Assert.Equal(3, Shelf(0).NowCapacity);

        arsenal.InBuilding(Soldiers(3));
        village.Stage.Play(seconds: 23);

        Assert.Equal((Pay(Smith) + 2 * Pay(Second), 0, 0), (Village.Money, Saved(village, Smith), Saved(village, Second)));
    }

    [Fact]
    public void Lesser_work_makes_room_for_better_and_saves_know_at_any_moment_what_is_there()
    {
        var village = new Village([arsenal], (BuildUnitId.Arsenal, 1), (BuildUnitId.ArsenalWeapon1ShopCapacity, 1), (Smith, 30), (Second, 1));
        Watch(seconds: 150);
        Assert.Equal((2, 0, 0), (Saved(village, Smith), Saved(village, Second), Village.Money));

        arsenal.InBuilding(Soldiers(2));
        Watch(seconds: 60);
        Assert.Equal(2 * Pay(Smith), Village.Money);

        void Watch(float seconds)
        {
            for (double end = village.Stage.Clock.World.Now + seconds; village.Stage.Clock.World.Now < end; village.Stage.Frame(1 / 30f))
                Assert.Equal(Shelf(0).NowCapacity, Saved(village, Smith) + Saved(village, Second));
        }
    }

    [Fact]
    public void Where_the_best_weapons_lie_above_one_another_soldiers_still_stand_side_by_side()
    {
        const int Columns = 4;
        var village = new Village([arsenal], (BuildUnitId.Arsenal, 1), (BuildUnitId.ArsenalWeapon1ShopCapacity, 8), (Second, 30));
        var slots = Enumerable.Range(0, 2 * Columns).Select(_ => Shelf(0).Reserve(Smith)!).ToArray();
        for (int i = 0; i < slots.Length; i++) Shelf(0).AddNumber(i % Columns == 0 ? Second : Smith, slots[i]);

        arsenal.InBuilding(Soldiers(2));
        Character[] buyers = [];
        village.Stage.Await(() =>
        {
            buyers = [.. House.People(CharacterType.Soldier).Where(soldier => soldier.GetNowAnimationName() == "Takeweapon1")];
            return buyers.Length == 2;
        });
        Assert.InRange(MathF.Abs(buyers[0].Position.X - buyers[1].Position.X), 0.4f, 2);
    }

    [Fact]
    public void Soldiers_pass_shelves_that_are_empty_and_leave_out_what_nobody_makes()
    {
        var village = new Village([arsenal], (BuildUnitId.Arsenal, 1), (BuildUnitId.ArsenalWeapon1ShopCapacity, 1), (ShieldSmith, 1));
        var drops = village.LoseThings();
        arsenal.InBuilding(Soldiers(1));
        village.Stage.Play(seconds: 40);
        Assert.Equal(0, Village.Money);
        Assert.NotNull(drops.Relic); // somebody has lost something
        Assert.Empty(House.People(CharacterType.Soldier));
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void Soldiers_who_find_no_room_in_the_line_go_on_together_and_leave_their_places_to_others()
    {
        var village = new Village([arsenal], (BuildUnitId.Arsenal, 1), (BuildUnitId.ArsenalWeapon1ShopCapacity, 1));
        arsenal.InBuilding(Soldiers(6));
        var late = Soldiers(2);
        arsenal.InBuilding(late);
        Assert.Single(late.CList);
        village.Stage.Play(seconds: 120);
        Assert.Empty(House.People(CharacterType.Soldier));
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void The_second_smith_works_also_where_there_is_no_first_one()
    {
        var village = new Village([arsenal], (BuildUnitId.Arsenal, 1), (BuildUnitId.ArsenalWeapon2ShopCapacity, 1), (ShieldSmith + 1, 1));
        var forge = arsenal.GetUnit(ShieldSmith)!;
        Assert.Equal((0, 1, false), (forge.InService, forge.InUse, forge.Covered!.gameObjects[0].Active));
        Assert.True(arsenal.curLevelModel!.FindAll<Seat>().Single(things => things.Furnishes == ShieldSmith).gameObjects[0].Active);
        village.Stage.Play(seconds: 60);

        arsenal.InBuilding(Soldiers(1));
        village.Stage.Play(seconds: 40);

        Assert.True(Village.Money >= Pay(ShieldSmith + 1));
    }

    [Theory]
    [InlineData(2, 4)]
    [InlineData(3, 6)]
    public void Every_weapon_that_is_made_in_a_world_has_its_forge_there(int world, int weapons)
    {
        new Stage().Root.Add(new GameManager { WorldId = world });
        var forge = new Arsenal(Theme.Now.Weapons);
        Stage.Current.Root.Add(forge);
        UpgradeManager.Instance.Init();

        var units = UpgradeManager.Instance.BuildingDic[BuildUnitId.Arsenal].UnitList;
        Assert.Equal(4 * weapons + 1, units.Count);
        Assert.All(units, unit => Assert.NotNull(forge.GetUnit(unit.UnitId)));
    }

    [Theory]
    [Trait("Category", "Long")]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    public void For_three_hours_every_soldier_finds_his_way_out_and_no_weapon_is_lost_or_doubled(float speed)
    {
        const int Hours = 3, LongestStay = 240, Interval = 5, Kinds = 4, UnitsOfKind = 300, Shelves = 200;
        var smiths = Enumerable.Range(0, Kinds).Select(kind => Smith + UnitsOfKind * kind).ToArray();
        var village = new Village([arsenal],
            [(BuildUnitId.Arsenal, 5), .. smiths.SelectMany(smith => ((int, int)[])[(smith, 9), (smith + 1, 3), (smith + Shelves, 4)])]);
        village.Stage.Clock.Speed = speed;
        var came = new Dictionary<Character, double>();
        var sales = new Payments("ArsenalIncome");
        village.Stage.Root.Add(sales);
        for (int second = 0; second < Hours * 3600; second += Interval)
        {
            if (second % 50 == 0) arsenal.InBuilding(Soldiers(1 + second / 50 % 4));
            village.Stage.Play(Interval / speed);
            double now = village.Stage.Clock.World.Now;
            foreach (var soldier in House.People(CharacterType.Soldier)) came.TryAdd(soldier, now);
            Assert.All(came.Where(soldier => soldier.Key.Exists()), soldier => Assert.InRange(now - soldier.Value, 0, LongestStay));
            for (int kind = 0; kind < Kinds; kind++)
                Assert.Equal(Shelf(kind).NowCapacity, Saved(village, smiths[kind], kind) + Saved(village, smiths[kind] + 1, kind));
        }
        Assert.InRange(sales.Count, came.Count, Kinds * came.Count);
        Assert.Equal(2 * Kinds, House.People(CharacterType.ArsenalMaker).Count());
        Assert.Empty(village.Stage.Faults);
    }

    private WeaponWarehouse Shelf(int weapon) => arsenal.Node.FindAll<WeaponWarehouse>().First(shelf => shelf.Weapon == weapon);
    private static int Saved(Village village, int smith, int kind = 0) => village.Stage.Saves.Get($"weapon{kind + 1}_{smith}_2", 0);
    private static float Pay(int smith) => UpgradeManager.Instance.GetIncome(smith, false, CharacterType.None).GetValueFloat();
    private static Character Soldiers(int count)
    {
        var leader = CharacterManager.Instance.CreateCharacter(new(0, 0, -9), CharacterType.Soldier);
        CharacterManager.Instance.CreateFamily(leader, new(0, 0, -9), count - 1);
        return leader;
    }
}
