using System.Text.Json.Nodes;
using Game;
using Tables;

namespace Tests;

public sealed class TableTests
{
    [Fact]
    public void No_table_breaks_a_rule()
    {
        var breaks = TableRule.FindAllBreaks(TableSet.OfGame()).ToArray();

        Assert.True(breaks.Length == 0, string.Join('\n', breaks));
    }

    [Fact]
    public void Large_tables_are_what_the_lists_make_of_them()
    {
        var outdated = Table.All.Where(table => table.Write() != File.ReadAllText(Path.Combine(Repository.Data, table.Name + ".json")))
            .Select(table => table.Name).ToArray();

        Assert.True(outdated.Length == 0, $"Make them anew with dotnet run --project Tables -c Release: {string.Join(", ", outdated)}");
    }

    [Theory]
    [InlineData("""{ "worldConfig": [] }""", "worldConfig is no field")]
    [InlineData("""{ "worldConfigs": [{ "id": 1 }, { "id": 2, "titelText": "" }] }""", "worldConfigs[1].titelText is no field")]
    [InlineData("""{ "DirectorSceneSettings": [{ "sceneId": 1 }, { "directorIds": [3] }, { "directorIds": [4] }] }""", "DirectorSceneSettings[2] has the sceneId of another row, or none")]
    [InlineData("""{ "worldConfigs": [{ "id": 1, "titleText": "Nowhere" }, { "id": 2, "titleText": "Nowhere" }] }""", "worldConfigs[0].titleText: the text Nowhere is missing in English")]
    [InlineData("""{ "AllResourcesNames": [{ "Type": "Moneys" }] }""", "$.AllResourcesNames[0].Type")]
    public void A_fault_is_named_with_its_row(string table, string sentence)
    {
        var texts = new Dictionary<string, IReadOnlyDictionary<string, string>> { ["English"] = new Dictionary<string, string>() };
        var tables = new TableSet([new TableFile("global_data", typeof(GameData), (JsonObject)JsonNode.Parse(table)!)], texts);

        Assert.Contains(sentence, Assert.Single(TableRule.FindAllBreaks(tables)));
    }
}
