using static Game.MissionConditionType;
using static Game.ResourcesType;

namespace Tables;

/// <summary>The wheel with its ladder, and the tasks that fill the pass.</summary>
public sealed class WheelTable : Table
{
    private static readonly (int Chips, ResourcesType Type, int Amount)[] Ladder =
    [
        (10, Coin, 50), (30, Diamond, 15), (60, FreeChest, 2), (100, PuzzleBag2, 1), (150, RouletteDirector, 1), (210, Diamond, 40), (280, RareChest, 1),
        (360, PuzzleBag3, 2), (450, Diamond, 80), (600, EpicChest, 2),
    ];

    public override string Name => "GameData/roulette_data";

    protected override object Make() => new RouletteJsonData
    {
        rouletteDatas =
        [
            new()
            {
                Id = 1,
                Magnification = [1, 10],
                Rewards =
                [
                    Pane(EpicChest, 1, weight: 1, sitsOut: 20, grows: 1), Pane(Diamond, 10, weight: 16), Pane(NormalRoulette, 2, weight: 12),
                    Pane(Income, 5, weight: 20), Pane(FreeChest, 1, weight: 12, sitsOut: 2), Pane(Coin, 20, weight: 18), Pane(RoulettePoint, 5, weight: 15),
                    Pane(PuzzleBag1, 1, weight: 12),
                ],
            },
        ],
        NormalRouletteAccumulates = [.. Ladder.Select((step, i) => new RouletteAccumulateReward
        {
            Id = i + 1,
            Number = step.Chips,
            RewardDatas = [new(step.Type, $"{step.Amount}/1")],
        })],
        NormalRoulette = new()
        {
            DailyMissions =
            [
                Daily(1, MissionConditionType.DailyLogin, 1, 20), Daily(2, UpgradeAny, 8, 30), Daily(3, CanteenTips, 2, 25),
                Daily(4, CollectRelics, 3, 25), Daily(5, PlayAds, 1, 20), Daily(6, UseRouletteTicket, 1, 20),
            ],
            WeeklyMissions =
            [
                Weekly(1, UpgradeAny, 30, 80, 150), Weekly(2, CanteenTips, 8, 16, 30), Weekly(3, CollectRelics, 10, 25, 45), Weekly(4, PlayAds, 3, 8, 15),
                Weekly(5, UseRouletteTicket, 4, 8, 16),
            ],
        },
    };

    private static RouletteRewardData Pane(ResourcesType type, int amount, int weight, int sitsOut = 0, int grows = 0) =>
        new() { RewardType = type, RewardValue = $"{amount}/1", RewardWeight = weight, BanRound = sitsOut, MissAddWeight = grows };

    private static RouletteMission Daily(int id, MissionConditionType type, int number, int experience) =>
        new() { Id = id, MissionCondition = type, MissionNumber = number, Des = $"PassTask_{type}", Add_EXP = experience };

    private static RouletteMissionGroup Weekly(int id, MissionConditionType type, params int[] numbers) =>
        new() { Id = id, MissionCondition = type, MissionNumber = numbers, Des = $"PassTask_{type}", Add_EXP = [30, 50, 80] };
}
