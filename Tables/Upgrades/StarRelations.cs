namespace Tables.Upgrades;

/// <summary>
/// What each building brings at a star level for every step of its work, measured against what visitors really pay, and how much there is to find.
/// Buildings that a world lacks count for nothing.
/// </summary>
public sealed class StarRelations : Table
{
    // More nuns and quicker pens than the other buildings can keep up with bring fewer families each. Short prayers do not bring more people.
    private static readonly (int Level, float Families, float Prayers, int Crosses)[] Steps =
    [
        (1, 0.075f, 0.54f, 14), (4, 0.07f, 0.54f, 18), (6, 0.062f, 0.5f, 24), (7, 0.052f, 0.45f, 28), (8, 0.05f, 0.41f, 32),
        (9, 0.05f, 0.37f, 36), (10, 0.041f, 0.34f, 40), (11, 0.037f, 0.3f, 44), (12, 0.041f, 0.27f, 48),
    ];

    public override string Name => "GameData/SceneData/home_scenes/StarRelations";

    protected override object Make() => new { starLevelRelationConfigs = Steps.Select(Row).ToArray() };

    private static StarLevelRelationConfig Row((int Level, float Families, float Prayers, int Crosses) step) => new()
    {
        Level = step.Level,
        CivilianNumberRatio = step.Families,
        ChurchesRatio = step.Prayers,
        VaultNumbers = [step.Crosses, step.Crosses * 5 / 4],
        VaultMaxLimitRatios = [0.5f, 1],
        VipNumberRatio = 0.3f, ReceptionRatio = 1, CanteenRatio = 0.81f, LiveHouseRatio = 0.8f, DormitoryRatio = 1, MedicalRoomRatio = 0.5f,
        VIPDormitoryRatio = 0.5f, VIPDormitoryReceptionRatio = 1, LibraryRatio = 0.5f, FarmRatio = 1.3f, BreweryRatio = 1, ParkRatio = 1, ArsenalRatio = 1,
        OfflineTripeDiamonds = 10,
        RatRatio = [1, 2],
    };
}
