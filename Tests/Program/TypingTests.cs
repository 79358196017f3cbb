using System.Diagnostics;
using Engine;
using Screen;

namespace Tests;

[Collection("Screen")] // there is one keyboard
[Trait("Category", "Long")]
public sealed class TypingTests
{
    [LinuxFact]
    public void A_key_that_sends_half_a_letter_types_nothing()
    {
        using var player = new Desk();
        var stage = new Stage();
        using var window = new Window(stage, "Letters", new(600, 600));
        var paper = stage.Root.Add(new Paper());
        for (int i = 0; i < 3; i++) window.Frame();
        player.Click(new(300, 300));

        player.Type(0xD83D, 'ж');
        for (var waited = Stopwatch.StartNew(); paper.Letters.Length == 0 && waited.Elapsed.TotalMinutes < 1;) window.Frame();
        Assert.Equal("ж", paper.Letters);
    }

    private sealed class Paper : Component
    {
        public string Letters { get; private set; } = "";

        protected override void OnUpdate() => Letters += Stage.Input.Typed;
    }
}
