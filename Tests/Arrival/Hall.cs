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

    public static int Money => G.dc.GetItemInt(G.MONEY);
    public static IEnumerable<Character> People(CharacterType type) => CharacterManager.Instance.characters.Where(person => person.Type == type);

    /// <summary>Plays until something has come to be, and returns after how many seconds.</summary>
    public double Await(Func<bool> condition, double longest = 120)
    {
        double begun = Stage.Clock.World.Now;
        while (!condition())
        {
            Assert.True(Stage.Clock.World.Now - begun < longest, "It never comes to that.");
            Stage.Frame(1 / 60f);
        }
        return Stage.Clock.World.Now - begun;
    }
}
