using Engine;
using Game;

namespace Tests;

/// <summary>A disk or a tool has ruined something in a save. House and fair open all the same, and only what cannot be read begins anew.</summary>
[Trait("Category", "Long")]
public sealed class DamagedSaveTests
{
    private const int Parts = 4;

    private readonly Saves whole;
    private readonly string[] names;

    public DamagedSaveTests()
    {
        var run = new Run();
        run.Enter();
        Grow(run);
        Travel(run);
        Grow(run);
        whole = run.Stage.Saves;
        names = [.. whole.Names.Where(static name => !name.StartsWith(G.DATA_CENTER, StringComparison.Ordinal)).Order()]; // the wallet has tests of its own
    }

    [Theory]
    [InlineData("")]
    [InlineData("x")]
    [InlineData("-1")]
    [InlineData("2147483647")]
    public void Whatever_has_been_ruined_one_can_play_on(string ruin)
    {
        for (int part = 0; part < Parts; part++)
        {
            var saves = new Saves();
            foreach (var (i, name) in names.Index()) saves.Set(name, i % Parts == part ? ruin : whole.Get(name, ""));
            var run = new Run(saves);
            run.Enter();
            run.Play(seconds: 10);
            Travel(run);
            Assert.Empty(run.Stage.Faults);
        }
    }

    private static void Grow(Run run)
    {
        for (int level = 1; level < 7; level++) GameManager.Economy.GM_UpgradeAllBuildingLevel();
        run.Play(seconds: 60);
    }

    private static void Travel(Run run)
    {
        GameManager.Instance.SwitchScene(GameManager.Kind.IsEvent ? Worlds.Bright : Worlds.Harvest);
        run.Play(seconds: 2);
        run.Enter();
        run.Play(seconds: 10);
    }
}
