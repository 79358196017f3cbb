using static Game.ResourcesType;

namespace Tables;

/// <summary>Twelve weeks of gifts, one a day. Diamonds on most, a chest in the middle and the best one at the end.</summary>
public sealed class DailyGifts : Table
{
    private const int Weeks = 12;

    private static readonly (ResourcesType Type, int Amount)[]
        Week = [(Diamond, 30), (Diamond, 30), (Diamond, 30), (RareChest, 1), (Diamond, 30), (Diamond, 30), (EpicChest, 1)];

    public override string Name => "GameData/global_data/DailyLogin";

    protected override object Make() => new Dictionary<string, DailyLoginData>
    {
        ["dailyLoginData"] = new()
        {
            showButtonUnlockStarLevel = 5,
            dailyLoginWeekData = [.. Enumerable.Range(1, Weeks).Select(id => new DailyLoginWeekData
            {
                id = id,
                dailyReward = [.. Week.Select(gift => new DailyReward { name = gift.Type, reward = gift.Amount })],
            })],
        },
    };
}
