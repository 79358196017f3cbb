using Engine;
using Game;

namespace Tests;

public sealed class GroupTests
{
    private const string Canteen = "ab_canteen_rat", Order = "ab_order", Names = "all_ab_test_v", Values = "all_ab_test";

    public static TheoryData<string, RemoteConfiguration, int, int> Answers => new()
    {
        { "two groups", new() { Values = { [Names] = $"{Canteen},{Order}", [Values] = "2;12" } }, 2, 12 },
        { "fewer values than names", new() { Values = { [Names] = $"{Order},{Canteen}", [Values] = "2" } }, 0, 2 },
        { "only the first of single values", new() { Values = { [Canteen] = "2", [Order] = "2" } }, 2, 0 },
        { "a group gets another value", new() { Values = { [Names] = Canteen, [Values] = "2", [Canteen + "_2"] = "22" } }, 22, 0 },
        { "nothing", new(), 0, 0 },
        { "null", new() { Values = null! }, 0, 0 },
        { "nonsense", new() { Values = { [Names] = $",{Canteen};", [Values] = "x;;9999999999", [Order + "_0"] = "?" } }, 0, 0 },
        { "late", new() { AnswersAfter = 3, Values = { [Names] = Canteen, [Values] = "2" } }, 2, 0 },
        { "never", new() { AnswersAfter = -1, Values = { [Names] = Canteen, [Values] = "2" } }, 0, 0 },
    };

    [Theory]
    [MemberData(nameof(Answers))]
    public void A_player_is_dealt_his_groups_once_and_the_game_starts_whatever_the_answer_is(string answer, RemoteConfiguration remote, int canteen, int order)
    {
        var saves = new Saves();
        new Run(saves, remote).Enter();
        Assert.Equal((answer, canteen, order), (answer, AbData.GetABValue(AbData.canteen_rat), AbData.GetABValue(AbData.order)));

        new Run(saves, new RemoteConfiguration { Values = { [Names] = $"{Canteen},{Order}", [Values] = "1;1" } }).Enter();
        Assert.Equal((answer, canteen, order), (answer, AbData.GetABValue(AbData.canteen_rat), AbData.GetABValue(AbData.order)));
    }

    [Fact]
    public void No_answer_writes_anything_but_groups()
    {
        var saves = new Saves();
        new Run(saves, new RemoteConfiguration { Values = { [Names] = $"{G.DATA_CENTER},{Order},ab_to_come,Now_World", [Values] = "{};2;3;77" } }).Enter();

        Assert.Equal(("2", "3", 2), (saves.Get(Order, ""), saves.Get("ab_to_come", ""), saves.Get("Now_World", 0)));
        Assert.NotEqual("{}", saves.Get(G.DATA_CENTER, ""));
    }

    [Theory]
    [InlineData(0, "default")]
    [InlineData(11, "A default")]
    [InlineData(22, "B")]
    [InlineData(3, "C")]
    [InlineData(10, "")]
    public void The_last_digit_names_the_group(int value, string groups)
    {
        _ = new Stage();
        AbTest.Instance.ForceSetABValue(AbData.order, value);
        (string, bool)[] all =
            [("A", AbTest.IsATest(AbData.order)), ("B", AbTest.IsBTest(AbData.order)), ("C", AbTest.IsCTest(AbData.order)),
                ("default", AbTest.IsDefaultOrATest(AbData.order))];

        Assert.Equal(groups, string.Join(' ', all.Where(group => group.Item2).Select(group => group.Item1)));
    }
}
