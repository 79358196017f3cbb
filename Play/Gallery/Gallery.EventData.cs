namespace Play;

public static partial class Gallery
{
    /// <summary>What the panels of the fair show, in the names and numbers of its tables.</summary>
    private static class MadeUp
    {
        private const int BakeHouse = 4, LanternWorkshop = 5, Unbuilt = 6, ToolLevels = 20, Reached = 11;

        public static readonly Currency Earned = new(261f, "B");

        public static FairDay Day => new(() => 15.7f, (0, 4));

        public static Works NoWorks => new(() => 0, () => 0)
        {
            Skip = Say("-5 min"),
            CanWatch = () => true,
            Watch = Nothing,
            Diamonds = () => new(7),
            Finish = Nothing,
        };

        /// <summary>It lives on what is left of the honey.</summary>
        public static HouseView Bakery => House(BakeHouse);

        /// <summary>It can be enlarged, and its barn is full.</summary>
        public static HouseView Lanterns => House(LanternWorkshop) with { IsBarnFull = () => true };

        public static SiteView Site
        {
            get
            {
                var row = FairBook.Prices.buildModleData[Unbuilt];
                return new(TextOf(row.LanguageId), Recipe(Unbuilt, level: 1), Money(row.UnlockCostValue), Nothing)
                {
                    Promise = TextOf("HarvestTip_3"),
                    Seconds = () => row.UnlockNeedTime,
                    Works = NoWorks,
                };
            }
        }

        public static CottageView Cottage
        {
            get
            {
                var row = FairBook.Prices.buildModleData[FairBook.Houses.Length + 1];
                return new(TextOf(row.LanguageId), () => 4, () => 5, Unit(row.MainUnitId, level: 4));
            }
        }

        public static LevelOffer Carts => new(Icons.Cart, () => "", () => 5, () => "", () => "", Money(FairBook.Trade.CarDatas[5].UpgradeCost), Nothing);
        public static int MostCarts => FairBook.Trade.CarDatas.Length - 1;

        public static BarnView[] Barns => [.. FairBook.Houses.Select((house, i) =>
        {
            var (row, goods, price) = (FairBook.Trade.upgradeDatas[i], Goods.All[i], FairBook.PriceOf(i));
            Currency now = FairBook.Load(i, house.Barn), next = FairBook.Load(i, house.Barn + 1);
            return new BarnView(goods, Write(Stock(i)), (Write(now), Write(next)), (Write(now * price), Write(next * price)),
                new(goods.Icon, TextOf(row.LanguageId), () => house.Barn, () => "", () => "", Money(row.Datas[house.Barn].Cost), Nothing))
            {
                IsOpen = () => house.Makes > 0,
                IsSold = () => house.Working > 0,
                IsChosen = () => i == 0,
            };
        })];

        public static CrewedHouse[] CrewedHouses =>
            [.. FairBook.Houses.Select((house, i) => new CrewedHouse(Goods.All[i], Crew(i)) { IsOpen = () => house.Makes > 0 })];

        public static GoodsFlow[] GoodsFlows => [.. FairBook.Houses.Select((house, i) =>
        {
            Currency stock = Stock(i), made = FairBook.Made(i), used = FairBook.Used(i), sold = FairBook.Sold(i);
            return new GoodsFlow(Goods.All[i], () => stock, () => made, () => used, () => sold) { IsOpen = () => house.Makes > 0 };
        })];

        /// <summary>The first of them is done.</summary>
        public static FairTask[] FairTasks =>
        [
            Task($"HarvestTask_{101 + BakeHouse}_Makes", 1), Task("HarvestTask_Cart", 0.8f), Task("HarvestTask_Nuns", 0.88f),
            Task($"HarvestTask_{101 + LanternWorkshop}_Load", 0.6f),
        ];

        public static FairMilestone[] Milestones => [.. Steps.Select((step, i) => new FairMilestone(i + 1, step.condition.GetCurrency(), step.reward,
            () => i < Reached - 1 ? RewardState.Taken : i < Reached ? RewardState.Ready : RewardState.Ahead, Nothing) { IsNext = () => i == Reached })];

        public static MilestoneWay Way => new(() => Earned, Steps[Reached].condition.GetCurrency, () => Steps[Reached].reward, () => 1);

        public static FairReturn Return => new(7200, 7200, FairBook.Income * 12, new(1240), [.. Enumerable.Range(0, 3).Select(i => (Goods.All[i], Stock(i)))]);

        public static FairNotice Notice => new(TextOf("World_1001_Title"), () => true, () => 223_200, Nothing)
        {
            Earned = Way.Earned,
            Milestones = Milestones,
            FirstPrize = Prize(1),
            FirstHonour = Trophy.For(1)?.Icon,
        };

        public static FairResult Result => new(() => 2, Way.Earned, Milestones, Nothing)
        {
            PrizeOf = Prize,
            HonourOf = rank => Trophy.For(rank)?.Icon,
            SecondsLeft = () => 61_200,
        };

        public static List<PlayerRankMsg> Players =>
        [
            .. ((string[])["Hildegard", "Brother Tuck", "Sister Agathe", "Ludwig", "Marta", "Ottilie", "Benedict", "Ursula", "Kasimir", "Walburga"])
                .Select((name, i) => new PlayerRankMsg(i + 1, IsLong ? Longer(name) : name, i + 1, i + 1, Earned * (1.9f - 0.15f * i))),
        ];

        private static MilestoneReward[] Steps => field ??= FairBook.Read<MilestoneConfig>("milestoneConfig").milestones;

        private static HouseView House(int i)
        {
            var (house, row) = (FairBook.Houses[i], FairBook.Prices.buildModleData[i]);
            var stops = FairBook.Prices.unitUpgradeLimit.First(limit => limit.Id == row.MainUnitId).LimitDatas;
            var stop = stops.First(stop => stop.level >= house.Makes);
            var next = row.buildUpgradeDatas.First(step => step.NeedMainUnitIdLevel == stop.level);
            int from = stop.level - stops[0].level;
            bool canGrow = house.Makes == stop.level;
            float share = (float)(house.Makes - from) / (stop.level - from);
            var way = () => (Phrase)$"{house.Makes} / {stop.level}";
            return new(TextOf(row.LanguageId), () => next.level, Recipe(i, house.Makes), Crew(i), EventDirectorMgr.Instance.directors[i],
                Unit(row.MainUnitId, house.Makes) with { IsForSale = () => !canGrow, Hindrance = () => Texts.Level(next.level + 1) },
                Unit(row.AllUnitIdList[1], house.Tools))
            {
                Progress = (() => share, way),
                Growth = new(Icons.Hammer, () => Texts.Level(next.level + 1), () => next.level, () => Texts.TimeLeft(next.UpgradeTime), () => "",
                    Money(next.NeedCost), Nothing)
                {
                    IsForSale = () => canGrow,
                },
                Works = NoWorks,
                Goal = (() => share, way, () => "x2"),
            };
        }

        private static Recipe Recipe(int i, int level)
        {
            var batch = FairBook.Batch(i, level);
            return new(Goods.All[i], Write(batch), () => $"{FairBook.Seconds(i):0.#} s", [.. FairBook.Needs(i).Select(need =>
                new Ingredient(Goods.All[need.House], Write(batch * need.Share)) { IsShort = () => FairBook.Made(need.House) < FairBook.Used(need.House) })]);
        }

        /// <summary>A unit at a level, and what it brings.</summary>
        private static LevelOffer Unit(int unit, int level)
        {
            var (rows, looks) = (FairBook.LevelsOf(unit), FairBook.Prices.iconDatas.First(row => row.Id == unit).IconNameDatas);
            bool isTime = FairBook.Prices.upgradeChargeData.First(row => row.Id == unit).UnitUpgradeType == UpgradeChargeType.Time;
            var look = looks.Last(row => row.level <= level);
            return new(Icons.Find(look.IconName)!, TextOf(look.Name), () => level, Value(level), Value(level + 1),
                Money(rows[level - 1].UpgradeCostValue), Nothing);

            Func<Phrase> Value(int at) => () => isTime ? $"{rows[at - 1].value} s" : $"{new Currency(rows[at - 1].value):k}";
        }

        private static Crew Crew(int i)
        {
            var (house, seats) = (FairBook.Houses[i], SeatsOf(i).Where(row => row.Unitlevel <= FairBook.Houses[i].Makes).ToArray());
            int[] locks = [.. seats.Where(row => row.Directorlevel > house.Leader).Select(row => row.Directorlevel)];
            return new(() => house.Working, () => seats.Length == 0 ? 0 : seats[^1].number, () => locks)
            {
                Free = () => 3,
                Send = Nothing,
                CallBack = Nothing,
                IsIdle = place => i == BakeHouse && place == house.Working - 1,
            };
        }

        private static EventBuildSeatLimitData[] SeatsOf(int i) => FairBook.Prices.buildSeatData[i].SeatDatas;

        private static FairTask Task(string name, float share)
        {
            var row = FairBook.Read<MissionData>("mission_data").missionsGroup[0].missions.Last(task => task.desc == name);
            var goal = row.Target;
            return new(Icons.Find(row.icon)!, TextOf(name), () => share, () => $"{goal * share:0} / {goal:0}", row.Reward,
                () => share < 1 ? RewardState.Ahead : RewardState.Ready)
            {
                Take = Nothing,
                Go = Nothing,
            };
        }

        private static ResData[] Prize(int rank) => FairBook.Read<LeaderboardConfig>("leaderboardConfig").rankRewards.Last(row => row.rank <= rank).rewards;

        // There is what the barns hold after ten minutes.
        private static Currency Stock(int i) => FairBook.Houses[i].Working > 0 ? FairBook.Made(i) * 10 : FairBook.Used(i) * 2;

        private static Func<Phrase> Write(Currency amount) => () => $"{amount:k}";
        private static Price Money(string amount) => Price.Of(ResourcesType.Money, () => new(amount));
    }
}
