using Engine;
using Game;

namespace Tests;

public sealed class WalletTests
{
    private readonly Saves saves = new();

    [Theory]
    [InlineData(2, "Money", 0, "Money_2")]
    [InlineData(2, "Money", 3, "Money_3")]
    [InlineData(2, "Diamond", 3, "Diamond")]
    [InlineData(2, "StarEXP", 3, "StarEXP_1")]
    [InlineData(1001, "Money", 0, "EventMoney_1001")]
    [InlineData(1001, "Star", 0, "EventStar_1001")]
    [InlineData(1001, "Diamond", 0, "Diamond")]
    [InlineData(1001, "Money", 3, "Money_3")] // a reward for home reaches home
    [InlineData(2, "Money", 1001, "EventMoney_1001")]
    public void Every_world_keeps_its_own_money_and_shares_the_rest(int world, string item, int targetWorld, string key)
    {
        new Stage().Root.Add(new GameManager { WorldId = world });

        Assert.Equal(key, G.dc.RealityKey(item, targetWorld));
    }

    [Fact]
    public void The_wallet_is_there_again_after_a_restart()
    {
        Open();
        G.dc.AddItem(G.DIAMOND, new Currency(40));
        G.dc.AddItem(G.MONEY, new Currency("1.5/DD"));
        Assert.True(G.dc.UseItem(G.DIAMOND, new Currency(30)));
        Assert.False(G.dc.UseItem(G.DIAMOND, new Currency(30)));

        Open();
        Assert.Equal(("10", "1.5DD", "0", 30), (Amount(G.DIAMOND), Amount(G.MONEY), Amount(G.COIN), saves.Get(G.DIAMONDCOST, 0)));
    }

    [Theory]
    [InlineData("{\"keys\":[\"Diam")]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("17")]
    [InlineData("""{"keys":[null],"values":[{"value":[0,1]}]}""")]
    [InlineData("""{"keys":["Diamond"],"values":[{}]}""")]
    [InlineData("""{"keys":["Diamond"],"values":[{"value":null}]}""")]
    [InlineData("""{"keys":["Diamond"],"values":[{"value":[0,-1]}]}""")]
    [InlineData("""{"keys":null,"values":[]}""")]
    [InlineData("""{"keys":["Diamond","Diamond"],"values":[{"value":[0,1]},{"value":[0,2]}]}""")]
    [InlineData("""{"keys":["Diamond","Ticket"],"values":[{"value":[0,1]}]}""")]
    public void A_damaged_wallet_is_kept_aside_and_the_last_good_one_is_used(string damaged)
    {
        Open();
        G.dc.AddItem(G.DIAMOND, new Currency(40));
        Open();
        saves.Set(G.DATA_CENTER, damaged);

        var stage = Open();

        Assert.Equal("40", Amount(G.DIAMOND));
        Assert.Equal(damaged, saves.Get("data_center_damaged", ""));
        Assert.Single(stage.Faults);
        Open();
        Assert.Equal("40", Amount(G.DIAMOND));
    }

    [Fact]
    public void A_wallet_without_any_good_copy_does_not_keep_the_world_from_starting()
    {
        saves.Set(G.DATA_CENTER, "{");
        saves.Set("data_center_good", "{");
        Open();
        G.dc.AddItem(G.DIAMOND, new Currency(1));

        Assert.Equal(("1", "{"), (Amount(G.DIAMOND), saves.Get("data_center_damaged", "")));
    }

    [Fact]
    public void An_amount_saved_when_there_were_fewer_units_gets_the_new_ones()
    {
        saves.Set(G.DATA_CENTER, """{"keys":["Diamond"],"values":[{"value":[0,999,999]}]}""");
        Open();
        G.dc.AddItem(G.DIAMOND, new Currency(1));

        Assert.Equal("1000000", G.dc.GetItems(G.DIAMOND).GetValueNumber());
    }

    [Theory]
    [InlineData(false, "0", "0", "0")]
    [InlineData(true, "40", "7", "0")]
    public void The_tutorial_takes_what_was_earned_elsewhere_from_nobody(bool hasBeenInWorld2, string diamonds, string piecesOfTheAlbum, string money)
    {
        Open(1);
        saves.Set("FirstInToWord_2", hasBeenInWorld2 ? 1 : 0);
        G.dc.AddItem(G.DIAMOND, new Currency(40));
        G.dc.AddItem(G.MONEY, new Currency(500));
        G.dc.AddItem(G.PUZZLEPIECE, new Currency(7), targetWorld: 1);
        G.dc.CleanAllItem();

        Assert.Equal((diamonds, piecesOfTheAlbum, money), (Amount(G.DIAMOND), Amount(G.PUZZLEPIECE), Amount(G.MONEY)));
    }

    [Fact]
    public void A_shown_balance_costs_nothing_while_it_stays()
    {
        var stage = Open();
        G.dc.AddItem(G.MONEY, new Currency("12.35/K"));
        var price = new Currency(5000);
        var text = new Text(() => $"{G.dc.GetItems(G.MONEY):K} {(G.dc.HasEnoughItems(G.MONEY, price) ? "enough" : "too little")}", Styles.Plain);
        stage.Screen.Node.Add(text);
        Assert.Equal("12.35K enough", text.Words);

        Assert.Equal(0, Memory.Taken(stage.Screen.Arrange));
    }

    private static string Amount(string item) => G.dc.GetItems(item).GetValueText("");

    private Stage Open(int world = 2)
    {
        var stage = new Stage(saves: saves);
        stage.Root.Add(new GameManager { WorldId = world });
        G.dc.Load(world);
        return stage;
    }
}
