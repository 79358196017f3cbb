using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class LayoutTests
{
    [Fact]
    public void Whatever_changes_everything_stands_where_a_new_layout_would_put_it()
    {
        for (int seed = 0; seed < 200; seed++)
        {
            var stage = new Stage();
            var random = new Random(seed);
            var all = new List<Box>();
            for (int i = 0; i < 15; i++)
            {
                var box = new Box(random);
                (i == 0 ? stage.Screen.Node : all[random.Next(all.Count)].Node).Add(box);
                all.Add(box);
            }
            for (int round = 0; round < 10; round++)
            {
                all[random.Next(1, all.Count)].Meddle(all);
                var before = Places(stage, all);
                foreach (var box in all) box.Touch();
                Assert.Equal(before, Places(stage, all));
            }
            Assert.Empty(stage.Faults);
        }
    }

    [Theory]
    [InlineData("column", 10, 330)]
    [InlineData("grid", 10, 225)]
    [InlineData("columns", 10, 220)]
    [InlineData("column", 0, 0)]
    public void A_list_takes_the_room_of_what_is_shown(string kind, int shown, float height)
    {
        var stage = new Stage();
        var layout = kind switch
        {
            "column" => Layout.Column(gap: 5, padding: 10),
            "columns" => Layout.Columns(rows: 2, padding: 10),
            _ => Layout.Grid(columns: 2, gap: 7, rowGap: 5, padding: 10),
        };
        var list = stage.Screen.Node.Add(new Widget
        {
            Layout = layout,
            Children = [.. Enumerable.Range(0, 4).Select(i => new Widget { OwnSize = new(50, 100), Active = i != 1 && shown > 0 })],
        });
        stage.Screen.Arrange();

        Assert.Equal(height, list.Size.Y);
    }

    private static List<(Vector2, Vector2)> Places(Stage stage, List<Box> all)
    {
        stage.Screen.Arrange();
        return [.. all.Where(box => box.IsShown).Select(box => (Round(box.Size), Round(box.ScreenPoint)))];

        static Vector2 Round(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));
    }

    /// <summary>Lines up its children in some way, and has some words among them.</summary>
    private sealed class Box : Widget
    {
        private readonly Random random;
        private readonly Text text;
        private bool isOut;

        public Box(Random random)
        {
            this.random = random;
            ShownIf = () => !isOut;
            Layout = random.Next(5) switch
            {
                0 => null,
                1 => Layout.Row(gap: 3),
                2 => Layout.Grid(columns: 2, padding: 4),
                _ => Layout.Column(gap: 2, padding: 5),
            };
            Place = random.Next(3) == 0 ? Place.Wide() : Place.Centre(random.Next(20), random.Next(20));
            Children = [text = new Text("some words", Styles.Plain)
            {
                Wraps = random.Next(2) == 0,
                Place = random.Next(2) == 0 ? Place.Wide() : Place.Left(3),
            }];
        }

        public bool IsShown => Node.IsLive && !isOut && (Node.Parent?.Find<Box>() is not { } above || above == this || above.IsShown);

        public void Touch() => Changed();

        public void Meddle(List<Box> all)
        {
            var other = all[random.Next(all.Count)];
            switch (random.Next(7))
            {
                case 0: isOut = !isOut; break;
                case 1: Active = !Active; break;
                case 2: OwnSize = new(random.Next(300), random.Next(100)); break;
                case 3: Place = Place.Right(random.Next(30), random.Next(200)); break;
                case 4: text.Words = string.Join(' ', Enumerable.Repeat("words", random.Next(12))); break;
                case 5: Node.Index = random.Next(3); break;
                case 6 when !other.Node.IsBelow(Node): other.Node.Add(this); break;
            }
        }
    }
}
