using Engine;
using Game;

namespace Tests;

public sealed class LotteryTests
{
    private readonly Saves saves = new();

    private static LotteryMgr Lottery => LotteryMgr.Instance;

    [Fact]
    public void What_is_told_as_a_chance_is_the_chance()
    {
        const int Draws = 1_000_000;
        var table = DataManager.ReadObject<LotteryData>("ActivityData/1001/LotteryData");
        var drum = new LotteryDrum(table, table.LevelDatas[0]);
        var random = new Random(7);
        var came = new int[101];
        for (int i = 0; i < Draws; i++) came[drum.Draw(random, stake: 10).Id]++;
        foreach (var ticket in drum.Tickets)
        {
            float told = table.GetDatas.First(row => row.Id == ticket.Pattern).GetPercent();
            Assert.Equal(told, 100f * came[ticket.Id] / Draws, tolerance: 0.2f);
        }
    }

    // The first of two prizes has by far the greater weight.
    [Theory]
    [InlineData("2221222122", 2, 0, 0)] // it rests for its rounds and one more, also at the beginning
    [InlineData("1221221221", 0, 1, 3)] // the draw that reaches the limit is the first of the pause
    [InlineData("1111111111", 0, 0, 0)]
    public void A_prize_that_has_come_rests(string expected, int rounds, int limit, int pause)
    {
        var drum = Drum(new LotteryGroupData { BanRound = rounds }, new LotteryExtractData { Weight = 100_000_000, GetLimitNumber = limit, GetCD = pause });
        var random = new Random(1);
        Assert.Equal(expected, string.Concat(Enumerable.Range(0, expected.Length).Select(_ => drum.Draw(random, stake: 1).Id)));
    }

    [Fact]
    public void When_all_prizes_rest_a_limit_is_lifted_and_if_none_can_be_something_comes_all_the_same()
    {
        var random = new Random(1);
        var limited = Drum(new() { BanRound = 9 }, new() { Weight = 100 }, new() { Weight = 1, GetLimitNumber = 1, GetCD = 50, All_CD_CanGet = true });
        Assert.All(Enumerable.Range(0, 5), _ => Assert.Equal(2, limited.Draw(random, stake: 1).Id));

        var stuck = Drum(new() { BanRound = 9 }, new() { Weight = 1 }, new() { Weight = 0 });
        Assert.Equal(1, stuck.Draw(random, stake: 1).Id);
    }

    [Fact]
    public void What_is_missed_grows_likelier_but_in_some_groups_only_for_a_single_stake()
    {
        var drum = Drum(new() { MissAddWeight = 3, MagnificationGroup = true }, new() { Weight = 0 }, new() { Weight = 100_000_000 });
        for (int i = 0; i < 4; i++) drum.Draw(new Random(1), stake: 1);
        Assert.Equal((12, 0), (drum.Tickets[0].WeightAt(1), drum.Tickets[0].WeightAt(5)));
    }

    [Theory]
    [InlineData(30, 0, true, 0, 0)]
    [InlineData(12, 20, true, 0, 2)]
    [InlineData(12, 10, false, 12, 10)]
    public void Other_tokens_stand_in_for_those_that_are_missing(int tokens, int jokers, bool isDrawn, int tokensLeft, int jokersLeft)
    {
        var stage = Open();
        House.Give(ResourcesType.ThemedGachaCoin, tokens);
        House.Give(ResourcesType.OmnipotentGachaCoin, jokers);
        Lottery.Stake = 3;
        Assert.Equal(isDrawn, Lottery.Draw() is not null);
        Assert.Equal((tokensLeft, jokersLeft), (LotteryMgr.Tokens.GetValueInt(), LotteryMgr.Jokers.GetValueInt()));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_prize_is_paid_once_however_the_game_is_left()
    {
        Open();
        House.Give(ResourcesType.OmnipotentGachaCoin, 10_000);
        Lottery.Stake = 10;
        while (Lottery.Draw() is not { Prize.eType: ResourcesType.Diamond }) { }
        int before = Diamonds;
        saves.Set("LotteryMagnification", 99);

        var stage = Open();
        Assert.InRange(Diamonds - before, 20, 600);
        before = Diamonds;
        Lottery.GivePrize(RewardEffect.None);
        Assert.Equal((before, 10), (Diamonds, Lottery.Stake));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void The_first_draws_bring_their_prizes_once_each_and_the_discs_show_them()
    {
        var stage = Open();
        House.Give(ResourcesType.OmnipotentGachaCoin, 10_000);
        var draws = Enumerable.Range(0, 300).Select(_ => Lottery.Draw()!).ToArray();
        Assert.Equal(["ADirectorExpMinute", "Diamond", "SkillBook", "ThemedGachaCoin"], draws.Take(4).Select(draw => draw.Prize.type).Order());
        Assert.All(draws, draw => Assert.Equal(3, draw.Symbols.Length));
        Assert.All(draws.Where(draw => draw.Prize.eType == ResourcesType.Ticket), draw => Assert.Equal(["Ticket", "Ticket", "Ticket"], draw.Symbols));
        Assert.All(draws.Where(draw => draw.Prize is { eType: ResourcesType.SkillBook } && draw.Prize.GetCurrency() == new Currency(2)),
            draw => Assert.Equal(2, draw.Symbols.Count(symbol => symbol == "SkillBook")));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_player_who_leaves_the_machine_while_it_turns_gets_his_prize_all_the_same()
    {
        var stage = Open();
        House.Give(ResourcesType.ThemedGachaCoin, 10);
        UIManager.Open<LotteryPanel_1001>();
        var draw = UIManager.Get<LotteryPanel_1001>().Node.Find<PriceButton>()!;
        draw.Clicked!();
        draw.Clicked!(); // the discs turn already
        Assert.Equal(1, saves.Get("LotteryCount", 0));
        UIManager.Close<LotteryPanel_1001>();
        stage.Play(seconds: 4.9f);
        Assert.NotEqual("", saves.Get("ActLotterySave", ""));
        stage.Play(seconds: 0.2f);
        Assert.Equal("", saves.Get("ActLotterySave", ""));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void The_egg_says_what_all_draws_bring_together_and_nothing_that_would_make_more_of_it()
    {
        var stage = Open();
        House.Give(ResourcesType.ThemedGachaCoin, 1000);
        Lottery.Stake = 10;
        UIManager.Open<LotteryPanel_1001>();
        UIManager.Get<LotteryPanel_1001>().Node.Find<PriceButton>()!.Clicked!();
        var prize = Assert.Single(LotteryMgr.Owed());
        stage.Play(seconds: 5.5f);
        Assert.Equal(["+" + prize.GetResourcesCurrencyText()], UIEffect.Instance.Node.Find<LotteryWin>()!.Node.FindAll<Text>().Select(text => text.Words));
    }

    [Fact]
    public void A_prize_that_still_waits_when_the_event_is_over_can_be_had_at_home_once()
    {
        var house = new House(saves);
        saves.Set("ActLotterySave", "Diamond,60");
        Assert.Equal((ResourcesType.Diamond, new Currency(60)),
            Assert.Single(LotteryMgr.TakeAll()) is var prize ? (prize.eType, prize.GetCurrency()) : default);
        Assert.Empty(LotteryMgr.TakeAll());
        Assert.True(LotteryMgr.IsNull());
        Assert.Empty(house.Stage.Faults);
    }

    private static int Diamonds => G.dc.GetItemInt(G.DIAMOND);

    private static LotteryDrum Drum(LotteryGroupData first, params LotteryExtractData[] prizes)
    {
        LotteryExtractData[] all = prizes.Length > 1 ? prizes : [.. prizes, new() { Weight = 1 }];
        for (int i = 0; i < all.Length; i++) all[i].Id = i + 1;
        (first.Id, first.ExtractIdList) = (1, [1]);
        return new(new() { ExtractDatas = all, GroupDatas = [first, new() { Id = 2, ExtractIdList = [2] }] }, new() { GroupIdList = [1, 2] });
    }

    private Stage Open()
    {
        var stage = new Stage(saves: saves) { Random = new Random(1) };
        stage.Root.Add(new GameManager { WorldId = 1001 });
        Lottery.Init();
        return stage;
    }
}
