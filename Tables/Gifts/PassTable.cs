using static Game.ResourcesType;

namespace Tables;

/// <summary>The pass of the season: six weeks, forty levels. Every seventh level has the best gifts, and after that they begin anew.</summary>
public sealed class PassTable : Table
{
    private const int Levels = 40, Weeks = 6;

    private static readonly (ResourcesType Type, int Amount)[]
        Free = [(NormalRoulette, 3), (Diamond, 30), (Coin, 40), (Diamond, 35), (NormalRoulette, 5), (Diamond, 40), (RareChest, 1)],
        Premium = [(Diamond, 60), (RareChest, 1), (Ticket, 2), (Diamond, 80), (PuzzleBag3, 1), (Coin, 150), (EpicChest, 1)],
        Deluxe = [(Coin, 150), (Diamond, 120), (EpicChest, 1), (NormalRoulette, 10), (Diamond, 150), (PuzzleBag5, 1), (EpicChest, 2)];

    public override string Name => "GameData/battle_pass_data";

    protected override object Make() => new BPData
    {
        dataModules = [new() { id = 1, hours = Weeks * 7 * 24, bPLevels = [.. Enumerable.Range(1, Levels).Select(Row)] }],
    };

    private static BPLevel Row(int level) => new()
    {
        level = level,
        lvEx = 100 + 200 * (level - 1) / (Levels - 1) / 10 * 10,
        skipLvCost = 30 + 50 * (level - 1) / (Levels - 1),
        valuable = level % Free.Length == 0 ? 1 : 0,
        normal = Gift(Free, level),
        premium = Gift(Premium, level),
        deluxe = Gift(Deluxe, level),
    };

    private static ResData Gift((ResourcesType Type, int Amount)[] track, int level)
    {
        var (type, amount) = track[(level - 1) % track.Length];
        return new(type, amount);
    }
}
