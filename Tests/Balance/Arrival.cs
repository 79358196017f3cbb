using Engine;
using Game;

namespace Tests;

/// <summary>What somebody has saved who comes to a world for the first time. To the others he brings what a careful player has earned by then.</summary>
internal static class Arrival
{
    public static Saves In(int world)
    {
        var saves = new Saves();
        if (world == Worlds.Bright) return saves;
        var (stars, coins, diamonds) = world == Worlds.Snow ? (13, 300, 110) : (22, 750, 300);
        saves.Set(Keys.NowWorld.Name, world);
        saves.Set(Keys.Star.Name, stars);
        saves.Set($"noviceGuidance_{world}", 1);
        saves.Set($"FirstInToWord_{Worlds.Bright}", 1);
        saves.Set(G.DATA_CENTER, $$"""{"keys":["{{G.COIN}}","{{G.DIAMOND}}"],"values":[{"value":[0,{{coins}}]},{"value":[0,{{diamonds}}]}]}""");
        return saves;
    }
}
