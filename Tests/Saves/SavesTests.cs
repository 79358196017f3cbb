using System.Diagnostics;
using Engine;

namespace Tests;

public sealed class SavesTests : IDisposable
{
    private const int Kills = 100;

    private readonly string folder = Directory.CreateTempSubdirectory("saves").FullName;

    private string File => Path.Combine(folder, "home", "saves.db");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Every_kind_of_value_comes_back_as_it_was_and_what_was_deleted_does_not()
    {
        using (var saves = new Saves(File))
        {
            saves.Set("Level", 7);
            saves.Set("Speed", 0.1f);
            saves.Set("Whole", 2f);
            saves.Set("Bgm", true);
            saves.Set("data_center", """{"Money":"1.5/K"}""");
            saves.Set("Gone ", 1);
            saves.Write();
            saves.Delete("Gone ");
        }
        using (var saves = new Saves(File))
        {
            Assert.Equal((7, 0.1f, 2f, 1, true), (saves.Get("Level", 0), saves.Get("Speed", 0f), saves.Get("Whole", 0f), saves.Get("Bgm", 0),
                saves.Get("Bgm", false)));
            Assert.Equal("""{"Money":"1.5/K"}""", saves.Get("data_center", ""));
            Assert.Equal((5, false), (saves.Get("data_center", 5), saves.Has("Gone ")));
            saves.DeleteAll();
        }
        using (var saves = new Saves(File)) Assert.False(saves.Has("Level"));
    }

    [Trait("Category", "Long")]
    [Fact]
    public void A_second_program_on_the_same_saves_is_refused_until_the_first_has_ended()
    {
        using (new Saves(File)) Assert.Throws<SavesInUseException>(() => new Saves(File));
        using var next = new Saves(File);
        Assert.Equal(SavesTrouble.None, next.Trouble);
    }

    [Theory]
    [InlineData(0, 100)]
    [InlineData(9000, 3000)]
    public void A_damaged_file_is_set_aside_and_the_last_good_copy_used(int from, int length)
    {
        using (var saves = new Saves(File))
        {
            saves.Set("Level", 7);
            for (int i = 0; i < 500; i++) saves.Set($"Unit_{i}", "bought");
        }
        var damaged = System.IO.File.ReadAllBytes(File);
        damaged.AsSpan(from, length).Fill(0x5A);
        System.IO.File.WriteAllBytes(File, damaged);

        using var again = new Saves(File);

        Assert.Equal((SavesTrouble.Damaged, 7, "bought"), (again.Trouble, again.Get("Level", 0), again.Get("Unit_499", "")));
        Assert.Equal(damaged, System.IO.File.ReadAllBytes(Directory.GetFiles(Path.GetDirectoryName(File)!, "*.damaged-*").Single()));
    }

    [Fact]
    public void Where_nothing_can_be_written_the_game_runs_on_and_saves_as_soon_as_it_can()
    {
        var obstacle = Path.GetDirectoryName(File)!;
        System.IO.File.WriteAllText(obstacle, "a file where the folder should be");
        using (var saves = new Saves(File))
        {
            saves.Set("Level", 7);
            saves.Write();
            Assert.Equal((SavesTrouble.Unwritable, 7), (saves.Trouble, saves.Get("Level", 0)));

            System.IO.File.Delete(obstacle);
            Directory.CreateDirectory(obstacle);
            saves.Write();
            Assert.Equal(SavesTrouble.None, saves.Trouble);
        }
        using (var saves = new Saves(File)) Assert.Equal(7, saves.Get("Level", 0));
    }

    [Fact]
    public void What_has_changed_is_on_the_disk_a_second_later()
    {
        using var saves = new Saves(File);
        var stage = new Stage(new Clock(), saves);
        saves.Set("Level", 7);
        stage.Play(seconds: 1.1f);
        Assert.True(SpinWait.SpinUntil(IsOnDisk, TimeSpan.FromMinutes(1))); // the game does not wait for the disk

        bool IsOnDisk()
        {
            System.IO.File.Copy(File, File + "2", overwrite: true);
            using var seen = new Saves(File + "2");
            return seen.Get("Level", 0) == 7;
        }
    }

    [Fact]
    [Trait("Category", "Long")]
    public void A_program_killed_again_and_again_while_it_saves_never_leaves_half_a_purchase()
    {
        var random = new Random(5);
        int last = 0;
        for (int i = 0; i < Kills; i++)
        {
            using var program = Process.Start(new ProcessStartInfo("dotnet", [typeof(Scribbler).Assembly.Location, File]) { RedirectStandardOutput = true })!;
            Assert.Equal("busy", program.StandardOutput.ReadLine());
            Thread.Sleep(random.Next(50));
            program.Kill();
            program.WaitForExit();

            using var saves = new Saves(File);
            int level = saves.Get("Level_0", 0);
            Assert.Equal(SavesTrouble.None, saves.Trouble);
            Assert.All(Enumerable.Range(0, Scribbler.Things), thing => Assert.Equal(level, saves.Get($"Level_{thing}", 0)));
            Assert.Equal(Scribbler.Money - level, saves.Get("Money", 0));
            Assert.InRange(level, last + 1, int.MaxValue);
            last = level;
        }
    }
}
