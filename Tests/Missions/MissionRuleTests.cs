using System.Text.Json.Nodes;
using Game;
using Tables;
using Tables.Missions;

namespace Tests;

public sealed class MissionRuleTests
{
    [Theory]
    [InlineData("""{ "id": 2, "icon": "Bell" }""", """{ "id": 3, "conditionValue": "1" }""", "2 tasks have the id 2")]
    [InlineData("""{ "id": 4 }""", """{ "id": 3, "conditionValue": "1" }""", "task 4 has no picture")]
    [InlineData("""{ "id": 4, "icon": "Bell", "PreconditionId": 9 }""", """{ "id": 3, "conditionValue": "1" }""", "what task 4 waits for does not exist")]
    [InlineData("""{ "id": 4, "icon": "Bell" }""", """{ "id": 3, "conditionValue": "0" }""", "milestone 3 asks for no more than the one before")]
    [InlineData("""{ "id": 4, "icon": "Bell" }""", """{ "id": 3, "conditionValue": "5" }""", "the last milestone of world 2 asks for more tasks than there are")]
    public void A_task_that_could_never_be_done_is_named(string task, string milestone, string sentence)
    {
        var table = (JsonObject)JsonNode.Parse($$"""
            {
              "missionsGroup": [{ "id": 2, "missions": [{ "id": 2, "icon": "Bell" }, {{task}}] }],
              "achieveMissionGroup": [{ "id": 2, "missions": [{{milestone}}] }]
            }
            """)!;
        var tables = new TableSet([new TableFile("tasks", typeof(MissionData), table)], new Dictionary<string, IReadOnlyDictionary<string, string>>());

        Assert.Contains(sentence, Assert.Single(((TableRule[])[new TasksCanBeDone(), new MilestonesAreReached()]).SelectMany(rule => rule.FindBreaks(tables))));
    }
}
