using static Game.ResourcesType;

namespace Tables;

/// <summary>Thirty days of gifts for a part of the players. A week brings as many diamonds as that of the others.</summary>
public sealed class ThirtyDays : Table
{
    private const int Days = 30;

    private static readonly (ResourcesType Type, int Amount)[]
        Free = [(Diamond, 30), (Diamond, 30), (Diamond, 30), (RareChest, 1), (Diamond, 30), (Diamond, 30), (EpicChest, 1)],
        ForFilm = [(Coin, 20), (Income, 10), (NormalRoulette, 1), (Coin, 30), (Income, 15), (NormalRoulette, 2), (RareChest, 1)],
        ForPack = [(Diamond, 60), (Coin, 80), (RareChest, 1), (Diamond, 60), (PuzzleBag3, 1), (Coin, 120), (EpicChest, 1)];

    public override string Name => "GameData/BTest/global_data_daily_login";

    protected override object Make() => new DailyLoginVariant
    {
        dailyLoginData = new()
        {
            dayRewards =
            [
                .. Enumerable.Range(1, Days).Select(day =>
                    new DayReward { day = day, free = Of(Free, day), premium = Of(ForFilm, day), super = Of(ForPack, day) }),
            ],
        },
    };

    private static ResData Of((ResourcesType Type, int Amount)[] week, int day)
    {
        var (type, amount) = week[(day - 1) % week.Length];
        return new(type, amount);
    }
}
