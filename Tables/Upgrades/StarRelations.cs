namespace Tables.Upgrades;

/// <summary>
/// What each building of a home world brings for every step of its work, measured against what visitors really pay, and how many crosses fill the
/// tip box from a star level on. The first is the same at all star levels: a new star never lowers the income that is told.
/// </summary>
public abstract class StarRelations(int world, params (int Level, int Crosses)[] steps) : Table
{
    public override string Name => $"GameData/SceneData/game_scene_{world}/StarRelations";

    protected virtual float Families => 0.165f;
    protected virtual float Canteen => 0.81f;

    protected override object Make() => new { starLevelRelationConfigs = steps.Select(step => Row(step.Level, step.Crosses)).ToArray() };

    private StarLevelRelationConfig Row(int level, int crosses) => new()
    {
        Level = level,
        VaultNumbers = [crosses, crosses * 5 / 4],
        VaultMaxLimitRatios = [0.5f, 1],
        CivilianNumberRatio = Families,
        VipNumberRatio = 0.7f,
        ReceptionRatio = 1,
        ChurchesRatio = 1.28f,
        CanteenRatio = Canteen,
        DormitoryRatio = 1,
        FarmRatio = 2.4f,
        LiveHouseRatio = 2,
        MedicalRoomRatio = 0.75f,
        VIPDormitoryReceptionRatio = 1,
        VIPDormitoryRatio = 1.2f,
        LibraryRatio = 1.2f,
        BreweryRatio = 0.5f,
        ParkRatio = 0.5f,
        ArsenalRatio = 0.5f,
        OfflineTripeDiamonds = 10,
        RatRatio = [1, 2],
    };
}

// Everybody can come to a world by developer means, so the first row begins at star level 1 everywhere.
public sealed class World1StarRelations() : StarRelations(1, (1, 14), (14, 20), (15, 27), (17, 34), (18, 41), (19, 47))
{
    protected override float Canteen => 0.68f;
}

public sealed class World2StarRelations() : StarRelations(2, (1, 14), (4, 20), (8, 27), (10, 34), (12, 41), (14, 47));

public sealed class World3StarRelations() : StarRelations(3, (1, 20), (23, 30), (24, 41), (25, 47))
{
    protected override float Families => 0.14f;
    protected override float Canteen => 0.9f;
}
