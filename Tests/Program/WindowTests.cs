using System.Collections.Concurrent;
using System.Numerics;
using Engine;
using Game;
using Screen;

namespace Tests;

[Collection("Screen")] // there is one mouse
[Trait("Category", "Long")]
public sealed class WindowTests
{
    [Fact]
    public void Every_click_counts_where_it_was_made_and_every_key_however_long_a_picture_takes()
    {
        var stage = new Stage();
        using var window = new Window(stage, "Clicks", new(600, 600));
        using var player = new Desk();
        var heard = new List<string>();
        var keys = stage.Root.Add(new Keyboard());
        foreach (var (name, place) in ((string, Place)[])[("left", Place.Left(0, 200, 200)), ("right", Place.Right(0, 200, 200))])
            stage.Screen.Node.Add(new Button(Skins.Green) { Place = place, Clicked = () => heard.Add(name) });
        var (left, right) = (new Vector2(50, 300), new Vector2(550, 300));
        for (int i = 0; i < 3; i++) window.Frame();

        for (int i = 0; i < 5; i++)
        {
            player.Click(left, then: right);
            window.Frame();
            player.Click(right, then: left);
            player.Click(left, then: left);
            player.PressEscape();
            window.Frame();
        }
        window.Frame();

        Assert.Equal(string.Concat(Enumerable.Repeat("left right left ", 5)), string.Concat(heard.Select(name => name + " ")));
        Assert.Equal(5, keys.Escapes);
    }

    [Fact]
    public void A_sound_is_made_beside_the_game_before_it_is_first_heard()
    {
        using var window = new Window(new Stage(), "Sounds", new(600, 600));
        using var makers = new BlockingCollection<int>();
        window.Foresee([new Clip(_ => makers.Add(Environment.CurrentManagedThreadId))]);
        Assert.True(makers.TryTake(out int maker, TimeSpan.FromSeconds(10)));
        Assert.NotEqual(Environment.CurrentManagedThreadId, maker);
    }

    private sealed class Keyboard : Component
    {
        public int Escapes { get; private set; }

        protected override void OnUpdate()
        {
            if (Stage.Input.Pressed(Key.Escape)) Escapes++;
        }
    }
}
