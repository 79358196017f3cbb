using System.Text.RegularExpressions;
using Engine;
using Game;

namespace Tests;

/// <summary>Purchases for real money, with saves and orders on a disk.</summary>
public sealed class OrderTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("orders").FullName;
    private readonly List<Saves> opened = [];
    private House house = null!;

    private static ProductDiamond Pack => ShopManager.Instance.lstDiamond[0];
    private static int Diamonds => G.dc.GetItemInt(G.DIAMOND);

    public OrderTests() => Open("0");

    public void Dispose()
    {
        foreach (var saves in opened) saves.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(false, 0.5f, false)] // paid for, but the first lesson is still being given
    [InlineData(true, 0.05f, false)] // handed over, but not saved yet
    [InlineData(true, 2, true)]
    public void What_has_been_paid_for_arrives_exactly_once_whenever_the_program_is_killed(bool isDelivered, float killedAfter, bool isSaved)
    {
        int promised = Pack.GetRewards();
        NoviceGuidance.Instance.isFinishGuide = isDelivered;
        Store.Instance.Pay(Pack);
        house.Stage.Play(killedAfter);
        Assert.Equal(isDelivered ? promised : 0, Diamonds);
        if (isSaved) opened[^1].Write();

        for (int run = 1; run <= 3; run++)
        {
            Open($"{run}");
            house.Stage.Play(seconds: 3);
            opened[^1].Write();
            Assert.Equal(promised, Diamonds);
        }
        Assert.Equal(promised / 2, Pack.GetRewards()); // only the first one was doubled
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Of_what_was_bought_in_an_event_only_its_own_bags_wait_for_one_and_what_cannot_be_read_is_set_aside()
    {
        int promised = Pack.GetRewards();
        var book = new OrderBook(Path.Combine(folder, "0"));
        foreach (var product in (string[])[Pack.productId, ShopManager.ShopData.eventScenePacks[0].productId]) // there are diamonds in both
            book.Add(new Order(Guid.NewGuid(), product, OfEvent: true, house.Stage.Clock.Local));
        Open("1");
        house.Stage.Play(seconds: 3);
        Assert.Equal(promised, Diamonds);

        File.WriteAllText(Path.Combine(folder, "1", "orders.json"), "[{");
        Open("2");
        Assert.Empty(new OrderBook(Path.Combine(folder, "2")).All);
        Assert.True(File.Exists(Path.Combine(folder, "2", "orders.json.damaged")));
    }

    [Fact]
    public void What_was_paid_for_before_a_journey_arrives_after_it()
    {
        var run = new Run();
        run.Enter();
        Store.Instance.Destroy();
        run.Stage.Root.Add(new Store { Rules = new StoreRules { answersAfter = 1 } });
        var shop = ShopManager.Instance;
        Store.Instance.Pay(Pack);
        GameManager.Instance.SwitchScene(Worlds.Bright);
        run.Play(seconds: 2);
        run.Enter();
        Assert.Equal(0, Diamonds); // behind the loading screen nobody would see them
        run.Play(seconds: 5);

        Assert.NotSame(shop, ShopManager.Instance);
        Assert.Equal((160, false), (Diamonds, Pack.IsFirst()));
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void Lost_saves_get_back_what_was_bought_for_good_and_nothing_else()
    {
        var bag = ShopManager.Instance.noAdsItem;
        foreach (var product in (ProductBase[])[bag, Pack, ShopManager.Instance.monthlyCard]) Store.Instance.Pay(product);
        house.Stage.Play(seconds: 2);
        opened[^1].Write();
        Open("1"); // here the book learns that all of it has arrived
        Assert.Equal(0, Store.Instance.Restore());

        string book = Path.Combine(folder, "1", "orders.json"); // the bag without films is sold at the fair, too
        File.WriteAllText(book, new Regex("\"OfEvent\":false").Replace(File.ReadAllText(book), "\"OfEvent\":true", count: 1));
        house.Stage.Saves.DeleteAll();
        Open("2", isSaved: true);
        house.Stage.Play(seconds: 3);
        Assert.Equal((0, false), (Diamonds, ShopManager.Instance.IsNoAds()));
        Assert.Equal(2, Store.Instance.Restore());
        Assert.True(ShopManager.Instance.IsNoAds() && ShopManager.Instance.monthlyCard.isBuyComlete && Pack.IsFirst());
        Assert.Equal(0, Store.Instance.Restore());
    }

    [Fact]
    public void A_card_from_a_day_that_lies_ahead_is_not_handed_over_again_when_it_has_run_out()
    {
        house.Stage.Saves.Set("gm_offset_days", 100);
        Store.Instance.Pay(ShopManager.Instance.monthlyCard);
        house.Stage.Play(seconds: 2);
        Open("1", isSaved: true);
        foreach (var (day, isOn) in ((int, bool)[])[(0, true), (ProductMonthlyCard.Days + 1, false)])
        {
            house.Stage.Saves.Set("gm_offset_days", day);
            Assert.Equal((isOn, 0), (ShopManager.Instance.monthlyCard.isBuyComlete, Store.Instance.Restore()));
        }
    }

    /// <summary>Starts the program with what was on the disk when the last one was killed.</summary>
    private void Open(string name, bool isSaved = false)
    {
        string home = Path.Combine(folder, name);
        Directory.CreateDirectory(home);
        if (isSaved) opened[^1].Write();
        if (opened.Count > 0)
            foreach (var file in Directory.GetFiles(opened[^1].Folder!)) File.Copy(file, Path.Combine(home, Path.GetFileName(file)));
        opened.Add(new Saves(Path.Combine(home, "saves.db")));
        house = new House(opened[^1]);
        ShopManager.Instance.Init();
    }
}
