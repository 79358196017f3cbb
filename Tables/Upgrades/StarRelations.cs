namespace Tables.Upgrades;

/// <summary>
/// What each building of a home world brings for every step of its work, measured against what visitors really pay, and what changes with the star
/// level: how many crosses fill the tip box, how many guests come for each of their nuns, and what beer and guests add to the sofas of the live house.
/// A new star never lowers the income that is told.
/// </summary>
public abstract class StarRelations(int world, params (int Level, int Crosses, float Vips, float Shows)[] steps) : Table
{
    public override string Name => $"GameData/SceneData/game_scene_{world}/StarRelations";

    protected virtual float Families => 0.12f;
    protected virtual float Canteen => 0.81f;

    protected override object Make() => new { starLevelRelationConfigs = steps.Select(step => Row(step.Level, step.Crosses, step.Vips, step.Shows)).ToArray() };

    private StarLevelRelationConfig Row(int level, int crosses, float vips, float shows) => new()
    {
        Level = level,
        VaultNumbers = [crosses, crosses * 5 / 4],
        VaultMaxLimitRatios = [0.5f, 1],
        CivilianNumberRatio = Families,
        VipNumberRatio = vips,
        ReceptionRatio = 1,
        ChurchesRatio = 1.13f,
        CanteenRatio = Canteen,
        DormitoryRatio = 1,
        FarmRatio = 2.2f,
        LiveHouseRatio = shows,
        MedicalRoomRatio = 1,
        VIPDormitoryReceptionRatio = 1,
        VIPDormitoryRatio = 1,
        LibraryRatio = 1,
        BreweryRatio = 0.75f,
        ParkRatio = 0.5f,
        ArsenalRatio = 0.5f,
        OfflineTripeDiamonds = 10,
        RatRatio = [1, 2],
        ItemDropRatio = 0.2f,
        ItemDayMaxNumber = 20,
        ItemRewardRatio = [1, 2],
    };
}

// Everybody can come to a world by developer means, so the first row begins at star level 1 everywhere.
public sealed class World1StarRelations() : StarRelations(1, (1, 14, 1.2f, 2.6f), (14, 20, 1.2f, 2.6f), (15, 27, 1.8f, 4), (17, 34, 1.8f, 4.5f), (18, 41, 1.8f, 5), (19, 47, 1.8f, 5))
{
    protected override float Canteen => 0.68f;
}

public sealed class World2StarRelations() : StarRelations(2, (1, 14, 1.2f, 2.6f), (4, 20, 1.2f, 2.6f), (8, 27, 1.2f, 2.6f), (10, 34, 1.2f, 2.6f), (12, 41, 1.8f, 2.6f), (14, 47, 1.8f, 3.2f), (16, 47, 1.8f, 4),
    (19, 47, 1.8f, 5));

public sealed class World3StarRelations() : StarRelations(3, (1, 20, 1.2f, 2.6f), (23, 30, 1.2f, 2.6f), (24, 41, 1.8f, 2.6f), (25, 47, 1.8f, 4), (27, 47, 1.8f, 5))
{
    protected override float Families => 0.13f;
    protected override float Canteen => 0.9f;
}
