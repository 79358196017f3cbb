using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using Engine;
using Game;
using Raylib_cs;
using Screen;
using SkiaSharp;

namespace Tests;

[Collection("Screen")] // there is one mouse
[Trait("Category", "Long")]
public sealed class WindowTests
{
    [LinuxFact]
    public void Every_click_counts_where_it_was_made_and_every_key_and_notch_of_the_wheel_once_however_long_a_picture_takes()
    {
        var stage = new Stage();
        using var window = new Window(stage, "Clicks", new(600, 600));
        using var player = new Desk();
        var heard = new List<string>();
        var others = stage.Root.Add(new Listener());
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
        player.Click(new(300, 300)); // beside the buttons, the wheel is the world's
        for (int notches = 0; notches < 5; notches++)
        {
            window.Frame();
            for (int i = 0; i < notches; i++) player.Turn(isUp: true);
        }
        for (int i = 0; i < 3; i++) window.Frame();

        Assert.Equal(string.Concat(Enumerable.Repeat("left right left ", 5)), string.Concat(heard.Select(name => name + " ")));
        Assert.Equal((5, 10), (others.Escapes, others.Notches));
    }

    [Fact]
    public void A_sound_is_made_beside_the_game_before_it_is_first_heard()
    {
        using var window = new Window(new Stage(), "Sounds", new(600, 600));
        using var makers = new BlockingCollection<int>();
        window.Preload([], [new Clip(_ => makers.Add(Environment.CurrentManagedThreadId))]);
        window.Frame(1 / 60f);
        Assert.True(makers.TryTake(out int maker, TimeSpan.FromSeconds(10)));
        Assert.NotEqual(Environment.CurrentManagedThreadId, maker);
    }

    [Fact]
    public void What_comes_and_goes_in_the_world_changes_the_still_picture_only_there()
    {
        var stage = new Stage { Camera = { Size = 8, Target = Vector3.UnitY } };
        stage.Root.Add([Garden.Lawn(), new Scenery(Garden.Bench) { At = new(2, 0, 1.5f) }, new Scenery(Garden.Bench) { At = new(-2, 0, -1.5f) }]);
        using var window = new Window(stage, "Scenery", new(500, 500), Quality.Plain);
        var before = Photograph();
        var tower = new Scenery(Garden.BellTower);
        stage.Root.Add([tower, new Scenery(static _ => { }) { Node = { Scale = 2 } }]); // some things show nothing at their first level
        window.Frame(1 / 60f);
        var atOnce = Pixels(window);
        var with = Photograph();
        stage.Camera.Target += new Vector3(500, 0, 0); // what is drawn anew is drawn as a whole
        _ = Photograph();
        stage.Camera.Target -= new Vector3(500, 0, 0);
        var anew = Photograph();
        stage.Camera.Rests = true;
        tower.Destroy();
        window.Frame(1 / 60f);
        stage.Camera.Rests = false;
        var after = Photograph();

        Assert.InRange(Difference(before, atOnce), 0.05f, 0.6f);
        Assert.InRange(Difference(before, with), 0.05f, 0.6f);
        Assert.InRange(Difference(anew, with), 0, 0.001f);
        Assert.InRange(Difference(before, after), 0, 0.001f);

        SKColor[] Photograph()
        {
            window.Settle();
            return Pixels(window);
        }

        static float Difference(SKColor[] one, SKColor[] other) => one.Zip(other).Count(pair => pair.First != pair.Second) / (float)one.Length;
    }

    [Fact]
    public void Every_picture_shows_the_world_also_the_first_and_when_the_player_looks_round_or_resizes_the_window()
    {
        var stage = new Stage { Camera = { Size = 8 } };
        stage.Root.Add(Garden.Lawn());
        using var window = new Window(stage, "Lawn", new(500, 500), Quality.Plain);
        for (int frame = 0; frame < 30; frame++)
        {
            stage.Camera.Target += new Vector3(0.3f, 0, 0);
            if (frame == 20)
            {
                window.SetSize(new(600, 550));
                window.Frame(1 / 60f); // learns of it
            }
            window.Frame(1 / 60f);
            var pixels = Pixels(window);
            Assert.InRange(pixels.Count(colour => colour.Green > colour.Blue + 30) / (float)pixels.Length, 0.9f, 1);
        }
    }

    [Fact]
    public void A_panel_opens_before_the_last_picture_of_the_world_unless_one_looks_elsewhere_by_now()
    {
        var stage = new Stage { Camera = { Size = 8 } };
        stage.Root.Add(new Engine.Model(Garden.Bench));
        using var window = new Window(stage, "Calm", new(300, 300), Quality.Plain);
        window.Settle();

        stage.Camera.RestsUntil = stage.Clock.Real.Now + 0.3;
        Assert.False(DrawsWorld());
        stage.Camera.Target += Vector3.UnitX;
        Assert.True(DrawsWorld());
        Assert.False(DrawsWorld());
        Assert.True(DrawsWorld());

        bool DrawsWorld()
        {
            window.Frame(0.08f);
            return window.Effort.Things > 0;
        }
    }

    [Fact]
    public void While_the_world_rests_every_picture_of_it_is_the_same()
    {
        var stage = new Stage { Camera = { Size = 8 } };
        stage.Root.Add(new Engine.Model(Garden.Bench));
        using var window = new Window(stage, "Rest", new(300, 300), Quality.Plain);
        window.Settle();
        int drawn = Shown();
        stage.Camera.Rests = true;
        for (int frame = 0; frame < 4; frame++)
        {
            window.Frame(1 / 60f);
            Assert.Equal(drawn, Shown());
        }
    }

    [Theory]
    [InlineData(400, 300)]
    [InlineData(750, 1334)]
    [InlineData(1215, 2160)]
    public void A_panel_is_whole_from_the_first_picture_that_shows_it(int width, int height)
    {
        const int After = 5;
        var longest = TimeSpan.FromSeconds(10); // on a machine that is busy

        // Without a house, a fair and a home screen they have nothing to show.
        Type[] empty = [typeof(UpgradePanel), typeof(EventUpgradePanel), typeof(EventStoreHousePanel), typeof(LotteryPanel_1001), typeof(KeysPanel)];
        var stage = new Stage();
        using var window = new Window(stage, "Panels", new(width, height), Quality.Plain);
        stage.Screen.Node.Add(new Engine.Image(Skin.Plain(Colour.White, Colour.White)) { Place = Place.Fill() }); // hides the sky, which changes by itself
        var broken = new List<string>();
        foreach (var name in UIManager.Panels.Except(empty).Select(panel => panel.Name))
        {
            int before = Look();
            UIManager.Instance.ShowUI(name);
            Pass(); // and then no time passes
            int panel = Look();
            for (long begun = Stopwatch.GetTimestamp(); panel == before && Stopwatch.GetElapsedTime(begun) < longest;) panel = Look();
            if (panel == before || Enumerable.Range(0, After).Any(_ => Look() != panel)) broken.Add(name);
            UIManager.Instance.HideUI(name);
            Pass();
        }
        Assert.Empty(broken);

        void Pass()
        {
            for (int i = 0; i < 30; i++)
            {
                stage.Frame(1 / 60f);
                stage.Screen.Arrange();
            }
        }

        int Look()
        {
            window.Frame(float.Epsilon); // too short for anything to move, and yet the window does not wait for drawings
            return Shown();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_panel_waits_for_all_that_stands_in_it_however_long_that_takes(bool isScenery)
    {
        var stage = new Stage();
        using var window = new Window(stage, "Patience", new(300, 300), Quality.Plain);
        using var ready = new ManualResetEventSlim();
        var slow = new Shape(mesh =>
        {
            ready.Wait(TimeSpan.FromMinutes(1));
            mesh.Box(Vector3.Zero, Vector3.One, Palette.Gold);
        });
        var scene = new Node { Children = [new Scenery(Garden.Bench)] };
        stage.Screen.Node.Add(new Engine.Image(Skin.Plain(Colour.White, Colour.White)) { Place = Place.Fill() });
        var panel = stage.Screen.Node.Add(new Showcase(scene, 0, 2) { Place = Place.Fill() });
        var first = Pixels(window);
        panel.Place = Place.Fill(10); // it is shown anew, and the bench is there already
        scene.Add(isScenery ? new Scenery(slow).Node : new Engine.Model(slow).Node);

        for (int frame = 0; frame < 40; frame++) window.Frame(float.Epsilon);
        bool cameEarly = window.IsWhole;
        ready.Set();

        Assert.False(cameEarly);
        Assert.NotEqual(first, Pixels(window));
        Assert.True(window.IsWhole);
    }

    [Fact]
    public void What_a_list_will_show_next_is_drawn_before_one_gets_there()
    {
        var stage = new Stage();
        using var window = new Window(stage, "List", new(600, 600), Quality.Plain);
        var list = stage.Screen.Node.Add(new Scroll(Layout.Column())
        {
            Place = Place.Fill(),
            Children = [new Widget { OwnSize = new(1300, 1400) }, new Engine.Image(new Likeness(Garden.BellTower)) { OwnSize = new(1300, 1300) }],
        });
        for (int i = 0; i < 5; i++)
        {
            window.Frame(float.Epsilon);
            Thread.Sleep(300);
        }
        int before = Shown();
        list.Shift = new(0, 1000);
        window.Frame(float.Epsilon);
        Assert.NotEqual(before, Shown());
    }

    [Fact]
    public void After_the_view_has_come_closer_every_picture_is_the_same()
    {
        var stage = new Stage { Camera = { Size = 30 } };
        stage.Root.Add(new Node { Children = [.. Enumerable.Range(0, 15).Select(i => new Scenery(Furniture.Anvils[i % 5]) { At = new(2 * i, 0, i % 3) })] });
        using var window = new Window(stage, "Anvils", new(300, 300), Quality.Plain);
        window.Settle();
        (stage.Camera.Size, stage.Camera.Target) = (3, new(24, 0, 0));
        window.Frame(1 / 60f);
        var first = Pixels(window);
        for (int frame = 0; frame < 20; frame++)
        {
            window.Frame(1 / 60f);
            Assert.InRange(Pixels(window).Zip(first).Count(pair => Math.Abs(pair.First.Red - pair.Second.Red) > 30), 0, first.Length / 50);
        }
    }

    [Fact]
    public void What_time_has_changed_while_nobody_looked_is_seen_at_once_and_everywhere_alike()
    {
        var stage = new Stage { Camera = { Size = 8, Target = Vector3.UnitY } };
        stage.Root.Add(Garden.Lawn());
        using var window = new Window(stage, "Evening", new(500, 500), Quality.Plain);
        window.Settle();
        Themes.Bright.Daylight.Shine(stage.Drawables.Light, Daylight.Night);
        stage.Root.Add(new Scenery(Garden.Bench));
        window.Frame(1 / 60f);
        var first = Pixels(window);
        window.Settle();
        int changed = Pixels(window).Zip(first).Count(pair => Math.Abs(pair.First.Green - pair.Second.Green) > 12);
        Assert.InRange(changed, 0, first.Length / 20); // the bench's own surroundings
    }

    [Fact]
    public void The_window_suits_a_wide_screen_and_opens_as_the_player_left_it()
    {
        var saves = new Saves();
        using (var window = new Window(new Stage(saves: saves), "First"))
        {
            float monitor = Raylib.GetMonitorWidth(0) / (float)Raylib.GetMonitorHeight(0);
            Assert.InRange(Raylib.GetScreenWidth() / (float)Raylib.GetScreenHeight(), monitor - 0.1f, monitor + 0.1f);
            window.SetSize(new(900, 700));
            for (int frame = 0; frame < 3; frame++) window.Frame(1 / 60f);
        }
        using var again = new Window(new Stage(saves: saves), "Again");
        again.Frame(1 / 60f);
        Assert.Equal((900, 700), (Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));
    }

    /// <summary>Another number for every other picture on the screen.</summary>
    private static unsafe int Shown()
    {
        var picture = Raylib.LoadImageFromScreen();
        var hash = new HashCode();
        hash.AddBytes(new ReadOnlySpan<byte>(picture.Data, 4 * picture.Width * picture.Height));
        Raylib.UnloadImage(picture);
        return hash.ToHashCode();
    }

    private static SKColor[] Pixels(Window window)
    {
        var file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName() + ".png");
        window.Photograph(file);
        using var picture = SKBitmap.Decode(file);
        File.Delete(file);
        return picture.Pixels;
    }

    private sealed class Listener : Component
    {
        public int Escapes { get; private set; }
        public float Notches { get; private set; }

        protected override void OnUpdate()
        {
            if (Stage.Input.Pressed(Key.Escape)) Escapes++;
            Notches += Stage.Input.Wheel;
        }
    }
}
