using System.Diagnostics;
using Engine;
using Game;
using SkiaSharp;

namespace Tests;

/// <summary>Plays the real program in a real window. They need a screen, which may be a virtual one.</summary>
[Collection("Screen")] // there is one mouse
[Trait("Category", "Long")]
public sealed class ProgramTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("program").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void One_starts_the_game_sees_the_world_and_leaves_by_a_button()
    {
        Play("""
            see Vesper House
            miss Splash
            miss LoadingCanvas
            command End all lessons
            wait 1
            picture world.png
            key Escape
            see Do you want to leave the game?
            wait 0.5
            picture question.png
            click Yes
            see nothing, since the game is over
            """);

        using var world = SKBitmap.Decode(Path.Combine(folder, "world.png"));
        using var question = SKBitmap.Decode(Path.Combine(folder, "question.png"));
        Assert.InRange(Share(world, SKRectI.Create(750, 1334), IsSunnyLawn), 0.1f, 0.95f);
        Assert.InRange(Colours(world), 200, int.MaxValue);
        var card = SKRectI.Create(120, 560, 510, 160);
        Assert.InRange(Share(question, card, IsCream), 0.5f, 0.99f);
        Assert.InRange(Share(question, card, colour => colour.Red is > 60 and < 130 && colour.Blue < 60), 0.01f, 0.3f); // words on it
        Assert.InRange(Share(world, card, IsCream), 0, 0.3f);
    }

    [Fact]
    public void A_game_with_a_damaged_table_says_so_and_does_not_begin()
    {
        CopyProgram();
        const string Prices = "data/GameData/UpgradeData/SceneUpgradeData2.json";
        var sound = File.ReadAllText(Path.Combine(folder, Prices));

        foreach (var (table, damaged) in ((string, string?)[])
            [
                (Prices, null), (Prices, "{ \"cut off"), (Prices, sound.Replace("\"UpgradeCostValue\"", "\"Lost\"")),
                (Prices, sound.Replace("\"UpgradeCostValue\": \"", "\"UpgradeCostValue\": \"-9")),
                ("data/Language/English/Album.json", """{ "Album_Title": 5 }"""), ("tables.txt", "cut"),
            ])
        {
            var file = Path.Combine(folder, table);
            var whole = File.ReadAllText(file);
            File.Delete(file);
            if (damaged is not null) File.WriteAllText(file, damaged);
            Play("""
                see Please note
                wait 0.5
                click All right
                see nothing, since the game is over
                """, from: folder);
            File.WriteAllText(file, whole);
        }
    }

    [Theory]
    [InlineData("smooth.frag", null)]
    [InlineData("world.frag", "void main() { cut off")]
    public void Without_a_part_that_paints_the_program_says_so_in_a_sentence(string part, string? damaged)
    {
        CopyProgram();
        var file = Path.Combine(folder, "shaders", part);
        File.Delete(file);
        if (damaged is not null) File.WriteAllText(file, damaged);

        var fault = Assert.ThrowsAny<Exception>(() => Play("wait 1", from: folder));
        Assert.Contains("Please install it again.", fault.Message);
        Assert.DoesNotContain("Unhandled exception", fault.Message);
    }

    private void CopyProgram()
    {
        foreach (var file in Directory.GetFiles(AppContext.BaseDirectory, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(folder, Path.GetRelativePath(AppContext.BaseDirectory, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    private static bool IsCream(SKColor colour) => colour is { Red: > 240, Green: > 225, Blue: > 190 };

    private void Play(string script, string? from = null)
    {
        var file = Path.Combine(folder, "script.txt");
        File.WriteAllText(file, script);
        using (var saves = new Saves(Path.Combine(folder, "saves.db")))
        {
            _ = new Stage(saves: saves);
            NoviceGuidance.Skip(Worlds.First);
        }
        var start = new ProcessStartInfo("dotnet",
            [Path.Combine(from ?? AppContext.BaseDirectory, "Play.dll"), "script", file, Path.Combine(folder, "saves.db")])
        {
            WorkingDirectory = folder,
            RedirectStandardError = true,
        };
        start.Environment["LANG"] = "en_GB.UTF-8";
        start.Environment["MESA_EXTENSION_OVERRIDE"] = "-GL_ARB_ES2_compatibility"; // as strict as macOS
        using var program = Process.Start(start)!;
        var said = program.StandardError.ReadToEnd();
        program.WaitForExit();
        Assert.True(program.ExitCode == 0, said);
    }

    private static float Share(SKBitmap picture, SKRectI area, Func<SKColor, bool> counts)
    {
        int count = 0;
        for (int x = area.Left; x < area.Right; x++)
            for (int y = area.Top; y < area.Bottom; y++)
                if (counts(picture.GetPixel(x, y))) count++;
        return count / (float)(area.Width * area.Height);
    }

    private static bool IsSunnyLawn(SKColor colour) => colour.Green > 150 && colour.Green > colour.Red && colour.Green > colour.Blue + 30;

    private static int Colours(SKBitmap picture) => picture.Pixels.Distinct().Count();
}
