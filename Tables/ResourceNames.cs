using static Game.ResourcesType;

namespace Tables;

/// <summary>What each resource is called: the text that has its name.</summary>
public sealed class ResourceNames : Table
{
    public override string Name => "GameData/global_data/ResourceNames";

    protected override object Make() => new
    {
        AllResourcesNames = Enum.GetValues<ResourcesType>().Except([None])
            .Select(type => new ResourcesNameData { Type = type, LanguageId = TextOf(type) }).ToArray(),
    };

    // Some are only another way to give something.
    private static string TextOf(ResourcesType type) => type switch
    {
        RouletteDirector => $"Director_{DirectorIds.Felicitas}",
        MaxSceneMoney or OrderMoneyRatio => $"{Money}",
        ActMoneyBonus or EvolveMultiple => $"{Income}",
        ADirectorExpMinute or ActDExpBonus => $"{ActivityDirectorExp}",
        ActLotterySkillBook => $"{SkillBook}",
        >= PuzzleCardPiece1 and <= PuzzleCardPiece5 => $"PuzzleTips_{type}",
        _ => $"{type}",
    };
}
