namespace Tables.Upgrades;

/// <summary>
/// What the houses of a world earn beside what is reckoned for all worlds, measured against what visitors really pay, and how many crosses fill the tip box
/// at a star level. A new star never lowers the income that is told.
/// </summary>
public abstract class StarRelations(int world, params (int Level, int Crosses)[] steps) : Table
{
    public override string Name => $"GameData/SceneData/game_scene_{world}/StarRelations";

    /// <summary>Families for each nun and each that a desk can write in.</summary>
    protected virtual float Families => 0.12f;

    /// <summary>The part of all noble guests who find their way to the library.</summary>
    protected virtual float Library => 0.78f;

    /// <summary>The part of all weapons that finds a buyer.</summary>
    protected virtual float Arsenal => 1;

    protected override object Make() => new { starLevelRelationConfigs = steps.Select(step => Row(step.Level, step.Crosses)).ToArray() };

    private StarLevelRelationConfig Row(int level, int crosses) => new()
    {
        Level = level,
        VaultNumbers = [crosses, crosses * 5 / 4],
        VaultMaxLimitRatios = [0.5f, 1],
        CivilianNumberRatio = Families,
        VipNumberRatio = 1,
        ReceptionRatio = 1,
        ChurchesRatio = 1,
        CanteenRatio = 1,
        DormitoryRatio = 1,
        FarmRatio = 1,
        LiveHouseRatio = 1,
        MedicalRoomRatio = 1,
        VIPDormitoryReceptionRatio = 1,
        VIPDormitoryRatio = 1,
        LibraryRatio = Library,
        BreweryRatio = 1,
        ParkRatio = 1,
        ArsenalRatio = Arsenal,
        OfflineTripeDiamonds = 10,
        RatRatio = [0.5f, 1],
        ItemDropRatio = 0.2f,
        ItemDayMaxNumber = 20,
        ItemRewardRatio = level == 1 ? [1, 2] : [0.3f, 0.6f], // what is found first in a world pays for a building; later on it is found every minute
    };
}

// Everybody can come to a world by developer means, so the first row begins at star level 1 everywhere.
public sealed class World1StarRelations() : StarRelations(1, (1, 14), (14, 20), (15, 27), (17, 34), (18, 41), (19, 47))
{
    protected override float Families => 0.125f;
}

public sealed class World2StarRelations() : StarRelations(2, (1, 14), (4, 20), (8, 27), (10, 34), (12, 41), (14, 47))
{
    protected override float Library => 0.7f; // there is most to see here
}

public sealed class World3StarRelations() : StarRelations(3, (1, 20), (23, 30), (24, 41), (25, 47))
{
    protected override float Families => 0.135f;
    protected override float Arsenal => 0.78f;
}
