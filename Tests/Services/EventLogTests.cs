using System.Text.Json;
using Engine;
using Game;

namespace Tests;

public sealed class EventLogTests : IDisposable
{
    private readonly string folder = Path.Combine(Path.GetTempPath(), "events-" + Guid.NewGuid().ToString("N"));

    private string LogFile => Path.Combine(folder, "events.log");

    public void Dispose()
    {
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void What_the_house_tells_lies_beside_the_save_line_by_line()
    {
        using var saves = new Saves(Path.Combine(folder, "saves.db"));
        var stage = new Stage(saves: saves);
        _ = Analytics.Instance;
        stage.News.Tell(new DirectorRaised(1002, 3));
        Wallet.Add(ResourcesType.Coin, new Currency(15), "Test \"1\"");
        Wallet.Add(ResourcesType.Money, new Currency(15), "Test");
        stage.Device.Quit();

        var lines = File.ReadLines(LogFile).Select(line => JsonDocument.Parse(line).RootElement).ToArray();
        Assert.Equal("""{"scene_id":2,"id":1002,"level":3}""", Properties(lines, "director_upgrade"));
        Assert.Equal("""{"resourceType":"Coin","value":15,"channel":"Test \u00221\u0022"}""", Properties(lines, "gain_resource"));
        Assert.Equal("app_end", lines[^1].GetProperty("event").GetString());
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_full_file_makes_way_and_the_oldest_is_forgotten()
    {
        var log = new EventLog(LogFile) { Full = 1 };
        for (int i = 1; i <= 5; i++)
        {
            log.Add(new Report(default, $"event {i}"));
            log.Close();
        }
        Assert.Equal(["event 5", "event 4", "event 3"], ((string[])["", ".1", ".2"]).Select(age => Names(LogFile + age)));
        Assert.Equal(3, Directory.GetFiles(folder).Length);
    }

    [Fact]
    public void A_log_that_cannot_be_written_keeps_nobody_from_playing()
    {
        Directory.CreateDirectory(LogFile); // where the file should be
        var log = new EventLog(LogFile);
        log.Add(new Report(default, "lost"));
        log.Close();
    }

    [Fact]
    public void What_tasks_pay_is_reported_one_after_the_other_and_never_twice()
    {
        var stage = new Stage();
        foreach (int task in (int[])[1203, 1204, 1203]) SDKLogManager.Instance.AddTaskLog(task, 1, ResourcesType.Coin, "300");
        Assert.Equal("1203:1:Coin:300/1204:1:Coin:300", stage.Saves.Get("SDKLogTaskNoAddLogStr", ""));

        stage.Play(seconds: 5.1f);
        Assert.Equal("1204:1:Coin:300", stage.Saves.Get("SDKLogTaskNoAddLogStr", ""));
        stage.Play(seconds: 5);
        Assert.Equal(["world_2:TaskPaid:1203:1:Coin:300", "world_2:TaskPaid:1204:1:Coin:300"],
            Analytics.Instance.Events.Select(report => report.Name).Where(name => name.Contains("TaskPaid")));
    }

    [Fact]
    public void What_raises_all_income_is_reported_with_its_price_and_the_player_sees_what_it_brings()
    {
        const int Flowers = BuildUnitId.ReceptionIncomeDecoration;
        var house = new House();
        _ = Analytics.Instance;
        House.Upgrades.BuildingDic[BuildUnitId.Reception].UpgradeBuilding();
        House.Give(ResourcesType.Money, 1_000_000_000);
        House.Upgrades.ShowUIFormUnitId(Flowers);
        for (int i = 0; i < 2; i++) House.Upgrades.Buy(House.Upgrades.UnitDic[Flowers]);

        Assert.Equal([$"GoldDecoration:{Flowers}:1:{House.Upgrades.UnitDic[Flowers].UnlockCost.GetResourcesCurrency()}",
            $"GoldDecoration:{Flowers}:2:{House.Price(Flowers, 1)}"],
            Analytics.Instance.Events.Select(report => report.Name).Where(name => name.StartsWith("GoldDecoration:")));
        Assert.Equal(["100/min", "105/min"], Toast.Instance.Node.FindAll<Text>().Select(text => text.Words));
        Assert.Empty(house.Stage.Faults);
    }

    private static string Properties(JsonElement[] lines, string name) => JsonSerializer.Serialize(
        lines.Single(line => line.GetProperty("event").GetString() == name).EnumerateObject().Skip(2)
            .ToDictionary(property => property.Name, property => property.Value));

    private static string Names(string file) =>
        string.Join(' ', File.ReadLines(file).Select(line => JsonDocument.Parse(line).RootElement.GetProperty("event").GetString()));
}
