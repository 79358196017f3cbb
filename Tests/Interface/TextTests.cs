using Engine;
using Game;

namespace Tests;

public sealed class TextTests
{
    private readonly Stage stage = new();

    [Fact]
    public void What_a_text_is_given_as_a_function_is_always_true_and_costs_nothing_while_it_is()
    {
        int guests = 3;
        var text = new Text(() => $"{guests} guests, {1234.5:0.0} coins", Styles.Plain);
        stage.Screen.Node.Add(text);
        stage.Screen.Arrange();
        long picture = stage.Screen.Version;

        Assert.Equal(0, Memory.Taken(stage.Screen.Arrange));
        Assert.Equal(picture, stage.Screen.Version);

        guests++;
        stage.Screen.Arrange();
        Assert.Equal("4 guests, 1234.5 coins", text.Words);
        Assert.NotEqual(picture, stage.Screen.Version);
    }

    [Fact]
    public void A_card_grows_with_the_lines_its_words_need()
    {
        string words = "Short";
        var text = new Text(() => words, Styles.Plain) { Place = Place.Wide(), Wraps = true };
        var card = stage.Screen.Node.Add(new Image(Skins.Card) { OwnSize = new(300, 0), Layout = Layout.Column(padding: 20), Children = [text] });
        stage.Screen.Arrange();
        float line = text.Size.Y;
        Assert.Equal(40 + line, card.Size.Y, 0.1f);

        words = "Съешь ещё этих мягких французских булок, да выпей чаю";
        stage.Screen.Arrange();

        Assert.Equal(260, text.Size.X, 0.1f);
        Assert.InRange(text.Size.Y, 2 * line, 5 * line);
        Assert.Equal(40 + text.Size.Y, card.Size.Y, 0.1f);
    }

    [Theory]
    [InlineData("100 nuns", 2)]
    [InlineData("100 %", 1)]
    [InlineData("100 — %", 1)]
    public void No_line_begins_with_a_sign_that_belongs_to_the_words_before_it(string words, int lines)
    {
        var text = new Text(() => words, Styles.Plain) { Place = Place.Wide(), Wraps = true };
        stage.Screen.Node.Add(new Image(Skins.Card) { OwnSize = new(40, 0), Layout = Layout.Column(), Children = [text] });
        var line = stage.Screen.Node.Add(new Text("100", Styles.Plain));
        stage.Screen.Arrange();
        Assert.Equal(lines * line.Size.Y, text.Size.Y, 0.1f);
    }

    [Theory]
    [InlineData("one <color=#d45450>two</color> <size=44>three</size>", "one two three", 2)]
    [InlineData("2 < 3 and <b> is no mark", "2 < 3 and <b> is no mark", 1)]
    [InlineData("<<color=#d45450>Eve", "<color=#d45450>Eve", 1)]
    [InlineData("a<br>b", "b", 2)]
    public void Marks_change_the_looks_and_everything_else_is_drawn_as_it_is(string marked, string plain, float height)
    {
        var rich = stage.Screen.Node.Add(new RichText(marked, new(22, Palette.Ink)));
        var simple = stage.Screen.Node.Add(new Text(plain, new(22, Palette.Ink)));
        stage.Screen.Arrange();

        Assert.Equal(height * simple.Size.Y, rich.Size.Y, 0.1f);
        if (height == 1) Assert.Equal(simple.Size.X, rich.Size.X, 0.1f);
    }

    [Fact]
    public void Rows_out_of_sight_are_not_asked_until_they_come_into_sight()
    {
        int asked = 0;
        stage.Screen.Node.Add(new Scroll(Layout.Column())
        {
            Place = Place.Centre(0, 0, 300, 200),
            Children = [.. Enumerable.Range(0, 500).Select(i => new Text(() => Say(i), Styles.Plain))],
        });
        stage.Screen.Arrange();
        asked = 0;

        stage.Screen.Arrange();
        Assert.InRange(asked, 1, 40);

        Phrase Say(int row)
        {
            asked++;
            return $"Row {row}";
        }
    }
}
