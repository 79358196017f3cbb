using static Game.ResourcesType;

namespace Tables;

/// <summary>What each resource is called: the text that has its name.</summary>
public sealed class ResourceNames : Table
{
    // Effects and conversions; nobody ever holds one.
    private static readonly ResourcesType[] Unseen =
    [
        None, OrderMoneyRatio, ADirectorExpMinute, MaxSceneMoney, ThemedGachaCoinBuff, PuzzleCardPiece1, PuzzleCardPiece2, PuzzleCardPiece3,
        PuzzleCardPiece4, PuzzleCardPiece5, EvolveMultiple, RouletteDirector, ActMoneyBonus, ActDExpBonus, ActLotterySkillBook,
    ];

    public override string Name => "GameData/global_data/ResourceNames";

    protected override object Make() => new
    {
        AllResourcesNames = Enum.GetValues<ResourcesType>().Except(Unseen)
            .Select(type => new ResourcesNameData { Type = type, LanguageId = $"{type}" }).ToArray(),
    };
}
