namespace Play;

public static partial class Gallery
{
    /// <summary>Opens a panel and lets it come.</summary>
    private static void Open<T>(Stage stage, Action<T>? give = null, float seconds = 1) where T : PanelBase
    {
        UIManager.Open(give);
        stage.Play(seconds);
    }

    /// <summary>Something laid out as a panel would be, over a house that has been darkened.</summary>
    private static void Over(Stage stage, params Node[] parts)
    {
        foreach (var (item, amount) in (ReadOnlySpan<(string, int)>)[(G.DIAMOND, 400), (G.COIN, 300), ("Ticket", 12)]) G.dc.AddItem(item, new Currency(amount));
        BuyEverything(stage);
        stage.Play(seconds: 20);
        GameManager.Instance.mainUI?.Active = false;
        stage.Screen.Node.Add([new Image(Skins.Shade) { Place = Place.Fill(-4) }, .. parts]);
        stage.Play(seconds: 3);
    }

    /// <summary>Fills the picture with things, on the colour of a card.</summary>
    private static void LayOut(Stage stage, Layout layout, IEnumerable<Widget> things) => stage.Screen.Node.Add(
        new Image(new Skin(Palette.Cream, 0xFBE9C8, Palette.Brown, 0)) { Place = Place.Fill(-8), Layout = layout, Children = [.. things] });

    private static Func<Phrase> TextOf(string key) => () => Texts.Of(key);

    /// <summary>Words for a picture. They can be made longer, to see whether those of other languages will have room.</summary>
    private static Func<Phrase> Say(string words)
    {
        if (IsLong) words = Longer(words);
        return () => words;
    }

    /// <summary>Has a third more letters.</summary>
    private static string Longer(string words)
    {
        int missing = 0;
        return string.Concat(words.Select(letter =>
        {
            missing++;
            if (missing < 3 || !char.IsLetter(letter)) return $"{letter}";
            missing -= 3;
            return $"{letter}{letter}";
        }));
    }

    private static void Nothing() { }
}
