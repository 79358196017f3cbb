using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class TouchTests
{
    private readonly Stage stage = new();
    private readonly List<string> log = [];

    [Fact]
    public void A_list_is_pulled_by_its_buttons_and_only_a_tap_clicks_them()
    {
        var list = AddList(rows: 20);
        var third = list.Children[2].Find<Button>()!;

        stage.Screen.Tap(third.ScreenPoint);
        Drag(third.ScreenPoint, new(0, 250), seconds: 0.2f);
        float thrown = list.Shift.Y;
        stage.Play(seconds: 2);

        Assert.Equal(["press 3", "release 3", "click 3", "press 3", "release 3"], log);
        Assert.Equal(250, thrown, 0.1f);
        Assert.InRange(list.Shift.Y, 300, list.FullSize.Y - list.Size.Y); // it glides on
        Assert.False(Seen(list, 0));
    }

    [Fact]
    public void What_has_just_come_below_the_finger_takes_no_click_and_all_else_does()
    {
        var list = AddList(rows: 4);
        var keys = list.Node.FindAll<Button>().ToArray();
        Vector2 first = keys[0].ScreenPoint, second = keys[1].ScreenPoint;
        keys[0].Clicked = list.Children[0].Destroy; // the others move up

        foreach (var place in (Vector2[])[first, first, second, second, first]) stage.Screen.Tap(place);

        Assert.Equal(["click 3", "click 3", "click 2"], log.Where(line => line.StartsWith("click", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_second_click_that_slips_a_little_does_not_reach_what_lies_beside_the_first()
    {
        stage.Screen.Node.Add(new Button(Skins.Green) { Place = Place.BottomLeft(60, 0, 100, 100), Clicked = () => log.Add("beside") });
        var close = stage.Screen.Node.Add(new Button(Skins.Close) { Place = Place.BottomLeft(0, 0, 100, 100) });
        close.Clicked = close.Destroy;
        foreach (int x in (int[])[50, 65, 150]) stage.Screen.Tap(new(x, 50));
        Assert.Single(log);
    }

    [Fact]
    public void What_opens_only_below_a_finger_that_is_down_already_is_not_clicked()
    {
        var key = stage.Screen.Node.Add(new Button(Skins.Green) { IsLocked = true, Clicked = () => log.Add("click") });
        for (int click = 0; click < 2; click++)
        {
            stage.Screen.Press(key.ScreenPoint);
            key.IsLocked = false;
            stage.Screen.Release(key.ScreenPoint);
            Assert.Equal(click, log.Count);
        }
    }

    [Fact]
    public void What_nobody_has_asked_for_takes_no_click_of_a_hand_that_was_on_its_way_elsewhere()
    {
        var key = stage.Screen.Node.Add(new Button(Skins.Green) { Clicked = () => log.Add("click") });
        stage.Screen.Interrupt(seconds: 0.5f);
        foreach (int clicks in (int[])[0, 1])
        {
            stage.Play(seconds: 0.3f);
            stage.Screen.Tap(key.ScreenPoint);
            Assert.Equal(clicks, log.Count);
        }
    }

    [Theory]
    [InlineData(0, -200, 1)]
    [InlineData(3000, 200, 0)]
    public void What_is_pulled_too_far_springs_back(float from, float way, float end)
    {
        var list = AddList(rows: 20);
        list.Shift = new(0, MathF.Min(from, list.FullSize.Y - list.Size.Y));

        Drag(list.ScreenPoint, new(0, way), seconds: 0.2f);
        Assert.NotInRange(list.Portion.Y, 0, 1);
        stage.Play(seconds: 2);

        Assert.Equal(end, list.Portion.Y, 0.001f);
    }

    [Fact]
    public void A_new_list_can_be_told_at_once_where_to_stand()
    {
        var list = AddList(rows: 20);
        list.Shift = new(0, 500);
        stage.Play(seconds: 1);
        Assert.Equal(500, list.Shift.Y);

        foreach (var row in list.Children.Skip(5).ToArray()) row.Destroy();
        stage.Screen.Arrange();
        stage.Play(seconds: 2);
        Assert.Equal(0, list.Shift.Y);
    }

    [Fact]
    public void The_wheel_moves_a_list_and_else_belongs_to_the_world()
    {
        var list = AddList(rows: 20);

        Assert.True(stage.Screen.Turn(list.ScreenPoint, -1));
        Assert.InRange(list.Portion.Y, 0.5f, 0.99f);
        Assert.False(stage.Screen.Turn(new(1, 1), -1));
    }

    [Fact]
    public void A_bar_beside_a_list_is_there_while_it_is_needed_and_moves_it()
    {
        var list = AddList(rows: 20);
        var bar = stage.Screen.Node.Add(new ScrollBar(list, Skins.Thumb) { Place = Place.Top(20, 12, 600) });
        stage.Screen.Arrange();
        Assert.True(bar.IsSeen);

        var top = bar.ScreenPoint + new Vector2(0, 250);
        Drag(top, new(0, -225), seconds: 0.2f);
        Assert.Equal(0.5f, list.Portion.Y, 0.01f); // three quarters of the bar are free, and half of them is gone
        Drag(top + new Vector2(0, -225), new(0, -900), seconds: 0.2f);
        Assert.Equal(0, list.Portion.Y, 0.01f);

        foreach (var row in list.Children.Skip(3).ToArray()) row.Destroy();
        stage.Screen.Arrange();
        Assert.False(bar.IsSeen);
    }

    [Fact]
    public void What_is_carried_follows_the_pointer_and_is_dropped_on_what_lies_below()
    {
        Widget? carried = null;
        Widget first = Cell("first", Place.TopLeft(0, 0, 100, 100)), second = Cell("second", Place.TopLeft(300, 0, 100, 100));
        stage.Screen.Arrange();
        first.DragBegun = () => stage.Screen.Carry(carried = new Image(Icons.Star) { OwnSize = new(80, 80) });
        first.DragEnded = () => log.Add("end");

        stage.Screen.Press(first.ScreenPoint);
        foreach (var (place, target) in ((Vector2, Widget?)[])[(new(600, 300), null), (second.ScreenPoint, second)])
        {
            stage.Screen.Move(place);
            Assert.Equal((place, target), (carried!.ScreenPoint, stage.Screen.Target));
        }
        stage.Screen.Release(second.ScreenPoint);
        Drag(first.ScreenPoint, new(5, 200), seconds: 0.1f);
        Drag(first.ScreenPoint, new(15, 5), seconds: 0.1f); // it has not left its place

        Assert.Equal(["first on second", "end", "end", "end"], log);
        Assert.True(carried!.IsDestroyed);

        Widget Cell(string name, Place place)
        {
            var cell = stage.Screen.Node.Add(new Image(Skins.Tile) { Place = place, Dropped = piece => log.Add($"{piece.Node.Name} on {name}") });
            cell.Node.Name = name;
            return cell;
        }
    }

    [Theory]
    [InlineData("nothing", "press 1,release 1,click 1")]
    [InlineData("locked", "")]
    [InlineData("a veil", "")]
    [InlineData("a ghost", "press 1,release 1,click 1")]
    [InlineData("a spotlight on it", "press 1,release 1,click 1")]
    [InlineData("a spotlight elsewhere", "")]
    [InlineData("gone meanwhile", "press 1,release 1")]
    public void Only_what_can_be_reached_answers(string cause, string heard)
    {
        var other = stage.Screen.Node.Add(new Image(Skins.Tile) { Place = Place.TopLeft(0, 0, 50, 50) });
        var group = stage.Screen.Node.Add(new Widget { Place = Place.Fill(), IsLocked = cause == "locked", Children = [Row(1)] });
        if (cause is "a veil" or "a ghost") stage.Screen.Node.Add(new Image(Skins.Shade) { Place = Place.Fill(), IsGhost = cause == "a ghost" });
        if (cause.StartsWith("a spotlight"))
            stage.Screen.Node.Add(new Spotlight(Palette.Ink) { Place = Place.Fill(), Target = cause.EndsWith("on it") ? group.Node.Find<Button>() : other });
        stage.Screen.Arrange();
        stage.Screen.Arrange();
        var point = group.Node.Find<Button>()!.ScreenPoint;

        bool isTaken = stage.Screen.Press(point);
        if (cause == "gone meanwhile") group.Active = false;
        stage.Screen.Release(point);

        Assert.True(isTaken);
        Assert.Equal(heard, string.Join(',', log));
    }

    [Theory]
    [InlineData(31, true)]
    [InlineData(33, false)]
    public void Small_buttons_are_as_large_as_a_finger(float beside, bool isHit)
    {
        var button = stage.Screen.Node.Add(new Button(Skins.Close) { OwnSize = new(20, 20) });
        Assert.Equal(isHit, stage.Screen.Press(button.ScreenPoint + new Vector2(beside, 0)));
    }

    [Fact]
    public void What_is_typed_goes_where_the_caret_is_and_ends_with_a_touch_elsewhere()
    {
        var name = stage.Screen.Node.Add(new TextInput(Skins.Row, Skins.Tile, Styles.Plain) { OwnSize = new(300, 64), MaxLength = 6 });
        stage.Screen.Tap(name.ScreenPoint);

        Type("Ana", Key.Left, Key.Backspace);
        Type("😀d");
        Type("longer");
        Assert.Equal("A😀da", name.Words);
        Type("", Key.Left, Key.Left, Key.Delete);
        Assert.Equal("Ada", name.Words);

        stage.Input.Press(Key.L);
        Assert.False(stage.Input.Pressed(Key.L)); // it is a letter here

        stage.Screen.Tap(new(1, 1));
        Assert.False(name.IsSelected);
        Assert.True(stage.Input.Pressed(Key.L));
        Type("more");
        Assert.Equal("Ada", name.Words);

        void Type(string words, params Key[] keys)
        {
            stage.Input.Type(words);
            stage.Frame(0.02f);
            foreach (var key in keys)
            {
                stage.Input.Press(key);
                stage.Frame(0.02f);
            }
        }
    }

    [Fact]
    public void Marked_letters_make_way_for_what_is_typed_or_pasted()
    {
        string copied = "";
        stage.Device.Clipboard = (() => copied, words => copied = words);
        var name = stage.Screen.Node.Add(new TextInput(Skins.Row, Skins.Tile, Styles.Plain) { OwnSize = new(300, 64), MaxLength = 8 });
        name.Words = "#7121174";
        stage.Screen.Tap(name.ScreenPoint);

        Press(Key.LeftControl, Key.A);
        stage.Input.Type("ą"); // some keyboards write letters with the keys of a command
        Press(Key.RightControl, Key.A);
        Assert.Equal("ą", name.Words);

        stage.Input.Type("Clara");
        Press(Key.LeftShift, Key.Left, Key.Left);
        Press(Key.LeftControl, Key.X);
        Assert.Equal(("ąCla", "ra"), (name.Words, copied));
        copied = "ire\n and the others";
        Press(Key.LeftShift, Key.Left);
        Press(Key.LeftControl, Key.V);
        Assert.Equal("ąClire a", name.Words);

        void Press(Key held, params Key[] keys)
        {
            stage.Input.Press(held);
            foreach (var key in keys)
            {
                stage.Input.Press(key);
                stage.Frame(0.02f);
            }
            stage.Input.Release(held);
        }
    }

    private Scroll AddList(int rows) =>
        stage.Screen.Node.Add(new Scroll(Layout.Column()) { Place = Place.Top(20, 400, 600), Children = [.. Enumerable.Range(1, rows).Select(Row)] });

    private Widget Row(int number) => new()
    {
        OwnSize = new(400, 120),
        Children =
        [
            new Button(Skins.Green)
            {
                Place = Place.Fill(10),
                Pressed = () => log.Add($"press {number}"),
                Released = () => log.Add($"release {number}"),
                Clicked = () => log.Add($"click {number}"),
            },
        ],
    };

    private bool Seen(Widget list, int row) => stage.Screen.Hover(list.Children[row].Find<Button>()!.ScreenPoint) is not null;

    private void Drag(Vector2 from, Vector2 way, float seconds)
    {
        stage.Screen.Press(from);
        int steps = (int)(seconds * 60);
        for (int i = 1; i <= steps; i++)
        {
            stage.Screen.Move(from + way * i / steps);
            stage.Frame(1 / 60f);
        }
        stage.Screen.Release(from + way);
    }
}
