using System.Text.Json.Nodes;
using Game;
using Tables;
using Tables.Upgrades;

namespace Tests;

public sealed class UpgradeRuleTests
{
    private const string Charge = """{ "UnitUpgradeDataId": 1, "chargeData": [{ "level": 0, "UpgradeCostValue": "10" }, { "level": 1, "UpgradeCostValue": "20" }, { "level": 2 }] }""";
    private const string Unit = """{ "UnitId": 190101, "UnitTypeId": 1901, "UnitUpgradeDataId": 1 }""";

    [Theory]
    [InlineData("upgradeChargeData", """{ "UnitUpgradeDataId": 1, "chargeData": [{ "level": 0, "UpgradeCostValue": "2/KK" }, { "level": 1 }] }""", "2/KK is no amount")]
    [InlineData("upgradeChargeData", """{ "UnitUpgradeDataId": 1, "chargeData": [{ "level": 0 }, { "level": 1 }] }""", "charge 1: level 0 has no price")]
    [InlineData("upgradeChargeData", """{ "UnitUpgradeDataId": 1, "chargeData": [{ "level": 0, "UpgradeCostValue": "1" }, { "level": 2 }] }""", "level 2 stands where 1 should")]
    [InlineData("unitData", """{ "UnitId": 190201, "UnitUpgradeDataId": 7, "UnitTypeId": 1901 }""", "there are no levels 7")]
    [InlineData("buildModleData", """{ "BuildingId": 19, "buildUpgradeDatas": [{ "level": 1, "UpgradeNeed": ["190101,1"] }] }""", "needs unit 190101 at level 1, which does not wait there")]
    [InlineData("unitEvolveLimits", """{ "UnitEvolveLimitId": 1, "unitEvolveDatas": [{ "level": 2, "EvolveCostValue": "1" }] }""", "unit 190101 evolves at its last level")]
    [InlineData("upgradeChargeData", """{ "UnitUpgradeDataId": 1, "UnitUpgradeType": "Time", "chargeData": [{ "level": 0, "UpgradeCostValue": "1" }, { "level": 1, "value": "3" }] }""", "the value 0 cannot be at level 0")]
    [InlineData("upgradeChargeData", """{ "UnitUpgradeDataId": 1, "UnitUpgradeType": "Count", "chargeData": [{ "level": 0, "UpgradeCostValue": "1", "value": "2" }, { "level": 1, "value": "3" }] }""", "the value 2 cannot be at level 0")]
    [InlineData("unitData", """{ "UnitId": 160202, "UnitUpgradeDataId": 1, "UnitTypeId": 1602 }""", "unit 160202 can be opened before 160201")]
    public void What_would_stop_a_world_is_named(string list, string row, string sentence)
    {
        var table = (JsonObject)JsonNode.Parse($$"""
            {
              "unitTypeDatas": [{ "UnitTypeId": 1901 }, { "UnitTypeId": 1602 }], "upgradeChargeData": [{{Charge}}], "unitData": [{{Unit}}],
              "buildModleData": [], "unitEvolveLimits": [], "unitUpgradeLimit": []
            }
            """)!;
        if (list == "upgradeChargeData") table[list]!.AsArray().Clear();
        table[list]!.AsArray().Add(JsonNode.Parse(row));
        if (list == "unitEvolveLimits") table["unitData"]![0]!["UnitEvolveLimitId"] = 1;
        var tables = new TableSet([new TableFile("upgrades", typeof(SceneUpgradeData), table)], new Dictionary<string, IReadOnlyDictionary<string, string>>());

        var breaks = TableRule.All.OfType<UpgradeRule>().Where(rule => rule is not HousesWorkFromTheStart).SelectMany(rule => rule.FindBreaks(tables));

        Assert.Contains(sentence, Assert.Single(breaks));
    }
}
