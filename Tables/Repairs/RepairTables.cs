namespace Tables.Repairs;

public abstract class RepairsOfWorld(int world) : Table
{
    public override string Name => $"GameData/SceneData/game_scene_{world}/Repairs";

    protected override object Make()
    {
        var list = RepairList.All[world - 1];
        return new Repairs { repairTable = list.Points, repairEventTable = list.MakeEvents() };
    }

    /// <summary>What the table of a world has of it.</summary>
    private sealed class Repairs
    {
        public RepairTable repairTable = new();
        public RepairEventTable repairEventTable = new();
    }
}

public sealed class World1Repairs() : RepairsOfWorld(1);
public sealed class World2Repairs() : RepairsOfWorld(2);
public sealed class World3Repairs() : RepairsOfWorld(3);

/// <summary>The repairs of a world for those who pay in coins.</summary>
public abstract class RepairsForCoins(int world) : Table
{
    private static readonly int[] Coins = [3, 6, 10];

    public override string Name => $"GameData/BTest/game_scene_{world}_GtoB";

    protected override object Make() => new RepairVariant { repairEventTable = RepairList.All[world - 1].MakeEvents(Coins) };
}

public sealed class World1RepairsForCoins() : RepairsForCoins(1);
public sealed class World2RepairsForCoins() : RepairsForCoins(2);
public sealed class World3RepairsForCoins() : RepairsForCoins(3);
