using Engine;
using Game;

namespace Tests;

public sealed class FormulaTests
{
    private const int Fee = BuildUnitId.ReceptionIncome, Writing = BuildUnitId.ReceptionTime, Flowers = BuildUnitId.ReceptionIncomeDecoration;

    private readonly House house = new();

    [Theory]
    [InlineData(false, false, false, false, "20")]
    [InlineData(true, false, false, false, "40")]
    [InlineData(false, true, false, false, "40")]
    [InlineData(true, true, false, false, "80")]
    [InlineData(false, false, true, false, "25")]
    [InlineData(false, false, true, true, "35")]
    [InlineData(true, true, true, true, "110")]
    public void Every_bonus_counts_right_to_the_last_digit(bool ad, bool product, bool decoration, bool roulette, string income)
    {
        if (ad) DoubleIncome.Instance.Boost.Add(60);
        PlayerPrefsDictionary.SetInt("product_income_manager", product ? 1 : 0);
        PlayerPrefsDictionary.SetInt(G.Roulette_Income_Director, roulette ? 1 : 0);
        if (decoration) House.Raise(Flowers, 5);

        Assert.Equal(income, House.Upgrades.GetBuildIncome(Fee, CharacterType.Civilian).GetValueNumber());
        var parts = House.Upgrades.GetBonusList(Fee);
        Assert.Equal(parts[^1].Amount, parts[..^1].Aggregate(new Currency(), (sum, part) => sum + part.Amount));
        var box = house.Stage.Screen.Node.Add(new RevenueItem(() => Fee));
        box.ShowIncomeTips();
        Assert.Equal(income, box.Node.FindAll<Text>().Last().Words); // altogether
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void However_much_adds_to_an_income_all_of_it_is_in_sight_and_written_as_the_player_writes()
    {
        LanguageManager.Instance.ChangeText(LanguageManager.All.Single(language => language.Code == "de"));
        foreach (var unit in House.Upgrades.UnitDic.Values) unit.UpgradeToLevel(1);
        DirectorManager.Instance.UnlockAllDirector();
        Keys.HasRouletteDirector.Value = true;
        PlayerPrefsDictionary.SetInt("product_income_manager", 1);
        DoubleIncome.Instance.Boost.Add(60);
        House.Upgrades.ShowUIFormUnitId(BuildUnitId.CanteenCookIncome);
        var box = UIManager.Get<UpgradePanel>().Node.Find<RevenueItem>()!;
        box.ShowIncomeTips();
        house.Stage.Play(seconds: 1);
        Assert.InRange(box.ScreenPoint.Y + box.Size.Y / 2, 0, house.Stage.Screen.Size.Y);
        Assert.InRange(box.ScreenPoint.Y - box.Size.Y / 2, 0, house.Stage.Screen.Size.Y);
        Assert.DoesNotContain(box.Node.FindAll<Text>(), text => text.Words.Contains('.') && text.Words.Any(char.IsDigit));
    }

    [Fact]
    public void Directors_raise_incomes_and_shorten_times_once_they_are_hired()
    {
        var directors = DirectorManager.Instance;
        directors.AddDirectorCards(1, 3);
        House.Give(ResourcesType.Coin, 10);

        Assert.Equal(0, directors.GetDirectorEffect(Fee));
        Assert.True(directors.DirectorUpgrade(1));
        Assert.Equal("26", House.Upgrades.GetBuildIncome(Fee, CharacterType.None).GetValueNumber());
        Assert.True(directors.DirectorUpgrade(1));
        Assert.Equal((0.6f, 0, 0), (directors.GetDirectorEffect(Fee), directors.GetDiretor(1)!.exp, G.dc.GetItemInt(G.COIN)));
        Assert.False(directors.DirectorUpgrade(1));

        Assert.True(directors.DirectorUpgradeFree(5)); // a gift needs no cards
        Assert.Equal(("36", "32"), (House.Upgrades.GetIncome(Fee, false, CharacterType.Civilian).GetValueNumber(),
            House.Upgrades.GetIncome(Fee, false, CharacterType.VIP).GetValueNumber()));
        directors.DirectorUpgradeFree(DirectorIds.Valentin);
        Assert.Equal("36", House.Upgrades.GetIncome(Fee, false, CharacterType.VIP).GetValueNumber());
        Assert.Equal((House.Upgrades.GetUnitValue(Writing, 1), House.Upgrades.GetUnitValue(Writing, 2), 30),
            (House.Upgrades.GetUnitTime(Writing, false, false), House.Upgrades.GetUnitTime(Writing, true, false),
            House.Upgrades.GetUnitTime(999999, false, false)));
        Assert.Equal(10, House.Upgrades.GetUnitTime(DirectorEffectType.CanteenEatTakeTime, BuildUnitId.Canteen, 10));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Cards_are_drawn_for_directors_whom_the_player_can_hire_and_the_strong_ones_strengthen_all_nuns()
    {
        Rewards.Give(ResourcesType.RareDirector, new Currency(30), "Test");
        var rare = Enumerable.Range(1, 19).Select(id => DirectorManager.Instance.GetDiretor(id)!)
            .Where(director => director.directorData.quality == DirectorQuality.Rare).ToList();
        Assert.Equal(30, rare.Sum(director => director.exp));

        var nun = CharacterManager.Instance.CreateNun(CharacterType.Nun);
        rare[0].directorData.effect[0] = DirectorEffectType.NunPhysicalStrength;
        rare[0].directorData.directorUpgradeData[0].effectValues[0] = 2;
        Assert.True(DirectorManager.Instance.DirectorUpgradeFree(rare[0].directorData.id));
        Assert.Equal((14, 1, 14), (nun.PhysicalStrength, nun.StrengthShare, CharacterManager.Instance.CreateNun(CharacterType.VIPNun).PhysicalStrength));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Nobody_reckons_with_what_a_house_would_get_from_one_that_is_not_built()
    {
        House.Upgrades.BuildingDic[BuildUnitId.BrewingHouse].UnlockBuilding();
        Assert.Equal(new Currency(), BuildingFacts.Of(BuildUnitId.BrewingHouse).Income);
        House.Upgrades.BuildingDic[BuildUnitId.Farm].UnlockBuilding();
        Assert.True(BuildingFacts.Of(BuildUnitId.BrewingHouse).Income > new Currency());
    }

    [Fact]
    public void A_preview_counts_an_evolution_only_while_it_is_due()
    {
        House.Raise(Fee, 10);
        var unit = House.Upgrades.UnitDic[Fee];
        Assert.Equal(1, unit.curEvolveLevel); // a level that is given brings the evolution with it
        Assert.Equal(("596", "744"), (Number(unit.CurIncomeEffect), Number(unit.NextIncomeEffect)));
        Assert.Equal("744", Number(House.Upgrades.GetIncomeTarget(Fee, 11, unit.IsEvolve, CharacterType.None)));

        static string Number(Currency amount) => amount.GetValueNumber();
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)] // who has paid for films gets what one would have brought
    public void The_time_away_is_paid_up_to_its_limit_and_once_however_the_panel_is_closed(bool isBackKey, bool isFreeOfAds)
    {
        if (isFreeOfAds) ShopManager.Instance.noAdsItem.BuyComplete();
        var income = GameManager.Instance.GetIncome();
        UIManager.Open<OfflinePanel>(panel => panel.SecondsAway = 10_000);
        var panel = UIManager.Get<OfflinePanel>();
        house.Stage.Play(seconds: 1);

        for (int i = 0; i < 2; i++)
            if (isBackKey) UIWindown.Instance.HideCurUI();
            else panel.Node.Find<GreenButton>()!.Clicked!();

        Assert.True(income > new Currency());
        Assert.Equal(income * 120 * (isFreeOfAds ? 0.4f : 0.2f), G.dc.GetItems(G.MONEY));
        Assert.False(UIManager.IsOpen<OfflinePanel>());
        Assert.Empty(house.Stage.Faults);
    }
}
