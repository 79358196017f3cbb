using Engine;
using Game;

namespace Tests;

public sealed class LanguageTests
{
    private readonly Saves saves = new();

    [Fact]
    public void The_game_speaks_the_devices_language_until_the_player_picks_another()
    {
        Assert.Equal("Russian", Start("ru"));
        Pick("German");

        Assert.Equal("German", Start("ru"));
        Assert.Equal("English", Start("fr")); // the device has changed, to one the game does not speak
        Pick("German");
        Assert.Equal("German", Start("fr"));
        Assert.Equal("Russian", Start("ru"));
    }

    [Fact]
    public void Words_on_the_screen_follow_the_language_at_once()
    {
        Start("en");
        var stage = Stage.Current;
        var text = new Text(Texts.Settings, Styles.Plain);
        stage.Screen.Node.Add(text);
        Assert.Equal("Settings", text.Words);

        Pick("German");
        Pick("Russian"); // the first change is still being told
        Assert.Equal("Einstellungen", text.Words);
        Assert.Equal(("12,5K", "12.5/K"), (new Currency(12_500).GetValueOmit(), new Currency(12_500).GetValueText("/")));

        stage.Play(seconds: 1.1f);
        Pick("Russian");
        Assert.Equal("Настройки", text.Words);
        Assert.Equal(("Урсула", "Settings"), (Texts.PlayerName("Ursula").ToString(), Texts.PlayerName("Settings").ToString()));
        Assert.Equal(("", LanguageManager.Missing), (Texts.Of("-1"), Texts.Of("no such text")));
    }

    private static void Pick(string language) => LanguageManager.Instance.ChangeText(LanguageManager.All.Single(known => known.LanguageName == language));

    private string Start(string device)
    {
        _ = new Stage(saves: saves) { Device = { Language = device } };
        return LanguageManager.Instance.Current.LanguageName;
    }
}
