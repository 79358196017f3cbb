using Engine;
using Game;

namespace Tests;

public sealed class ChurchTests
{
    private readonly Churches church = new();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_family_prays_by_candlelight_and_pays_once_each_whether_seen_or_not(bool isSeen)
    {
        var village = new Village([church]);
        var nun = Village.Group(members: 3);
        church.InBuilding(nun);
        village.Stage.Play(seconds: 14);
        Assert.Equal((1, 0), (Candles().Sum(), Village.Money));

        village.Stage.Root.Active = isSeen;
        village.Stage.Play(seconds: UpgradeManager.Instance.GetUnitTime(BuildUnitId.ChurchesTime, false, false) + 6);

        Assert.Equal(3 * Village.Price(BuildUnitId.ChurchesIncome), Village.Money);
        Assert.All(nun.CList, member => Assert.True(member.IsOnPrayer));
        Assert.DoesNotContain(Pews(), pew => pew.HaveOne);
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void Of_two_groups_at_the_door_the_guests_get_the_only_pew()
    {
        var village = new Village([church]);
        church.InBuilding(Village.Group(members: 4));
        village.Stage.Play(seconds: 15);
        var (guests, family) = (Village.Group(2, CharacterType.VIPNun), Village.Group(2));
        church.InBuilding(family);
        church.InBuilding(guests);
        Pews().First(pew => !pew.HaveOne).CharacterSeat(Village.Group(1));

        village.Stage.Await(() => Pews().Any(pew => !pew.HaveOne));
        village.Stage.Play(seconds: 0.2f);

        Assert.True(guests.IsWalking);
        Assert.False(family.IsWalking);
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void Neighbours_share_a_candlestick_and_its_fifteenth_candle_puts_out_all()
    {
        var village = new Village([church], (BuildUnitId.ChurchesSeatingNumber, 4));
        foreach (var pew in Pews()) pew.CharacterSeat(Village.Group(1));
        village.Stage.Play(seconds: 12);
        Assert.Equal([3, 2], Candles());

        for (int i = 0; i < 12; i++) village.Stage.Root.Find<Candlestick>()!.Light();
        Assert.Equal(15, Burning());
        village.Stage.Play(seconds: 1);
        Assert.Equal(0, Burning());

        int Burning() => village.Stage.Root.Find<Candlestick>()!.Children.Count(child => child.Find<Model>() is { Active: true });
    }

    [Fact]
    public void A_pew_is_free_again_when_one_of_the_family_vanishes()
    {
        var village = new Village([church]);
        var nun = Village.Group(members: 3);
        church.InBuilding(nun);
        village.Stage.Await(() => Pews().Any(pew => pew.HaveOne));

        nun.CList[1].Destroy();
        village.Stage.Play(seconds: 3);

        Assert.DoesNotContain(Pews(), pew => pew.HaveOne);
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void When_the_world_opens_guests_pray_already_as_many_as_have_a_nun_and_a_carriage()
    {
        var house = new GuestHouse { Groups = 3 };
        var village = new Village([church, house]);
        BuildManager.Instance.UnlockBuild(house.unitId); // where they go afterwards

        church.InitCreateVIPFamily(4);
        Assert.Equal((0, 2), (house.Groups, Pews().Count(pew => pew.HaveOne))); // the third waits at the door
        village.Stage.Play(seconds: 90);

        Assert.Equal(6 * UpgradeManager.Instance.GetBuildIncome(BuildUnitId.ChurchesIncome, CharacterType.VIP).GetValueInt(), Village.Money);
        Assert.Empty(village.Stage.Faults);
    }

    private IEnumerable<ChurchesSeat> Pews() => church.Node.FindAll<ChurchesSeat>();
    private IEnumerable<int> Candles() => church.Node.FindAll<Candlestick>().Select(candlestick => candlestick.CandleNumber);

    private sealed class GuestHouse() : BuildSceneBase(BuildUnitId.VIPDormitory), IGuestHouse
    {
        public int Groups { get; set; }

        public Character? CreateOfflineGroup()
        {
            if (Groups == 0) return null;
            Groups--;
            return Village.Group(members: 2, CharacterType.VIPNun);
        }
    }
}
