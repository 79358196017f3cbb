using Engine;

namespace Tests;

/// <summary>Buys one thing after the other as fast as it can, until it is killed.</summary>
public static class Scribbler
{
    public const int Money = 1_000_000_000, Things = 50;

    public static void Run(string file)
    {
        var stage = new Stage(new Clock(), new Saves(file));
        var saves = stage.Saves;
        Console.WriteLine("open");
        for (int level = saves.Get("Level_0", 0) + 1;; level++)
        {
            saves.Set("Money", Money - level);
            for (int thing = 0; thing < Things; thing++) saves.Set($"Level_{thing}", level);
            saves.Set("Time", $"{DateTime.UtcNow.Ticks}");
            if (level % 3 == 0) saves.Flush();
            stage.Frame(0.001f);
        }
    }
}
