using Engine;

namespace Tests;

/// <summary>Buys one thing after the other as fast as it can, until it is killed.</summary>
public static class Scribbler
{
    public const int Money = 1_000_000_000, Things = 50;
    private const int Warm = 100;

    public static void Run(string file)
    {
        var stage = new Stage(new Clock(), new Saves(file));
        var saves = stage.Saves;
        int first = saves.Get("Level_0", 0) + 1;
        for (int level = first;; level++)
        {
            saves.Set("Money", Money - level);
            for (int thing = 0; thing < Things; thing++) saves.Set($"Level_{thing}", level);
            if (level % 3 == 0) saves.Flush();
            stage.Frame(0.001f);
            if (level != first + Warm) continue;
            saves.Write();
            Console.WriteLine("busy");
        }
    }
}
