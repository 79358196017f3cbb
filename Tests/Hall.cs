using Engine;
using Game;

namespace Tests;

/// <summary>The bright world with certain levels. Nobody comes by himself, unless the first lesson is over.</summary>
internal sealed class Hall
{
    public Hall(bool isQuiet, params (int Unit, int Level)[] levels)
    {
        Stage = new Stage { Random = new Random(1) };
        NoviceGuidance.Skip(2);
        Stage.Load(() => Scenes.Open(2));
        foreach (var (unit, level) in levels) SavedLevels.Set(unit, level);
        Stage.Frame(1 / 60f);
        if (isQuiet) NoviceGuidance.Instance.Family = GuidedFamily.Expected;
        Stage.Play(seconds: 5);
        Reception = Stage.Root.Find<Reception>()!;
    }

    public Stage Stage { get; }
    public Reception Reception { get; }

    /// <summary>Plays until something has come to be, and returns after how many seconds.</summary>
    public double Await(Func<bool> condition, double longest = 120) => Stage.Await(condition, longest, frame: 1 / 60f);
}
