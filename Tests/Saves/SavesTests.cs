using System.Collections.Concurrent;
using System.Diagnostics;
using Engine;
using Game;
using Microsoft.Data.Sqlite;

namespace Tests;

public sealed class SavesTests : IDisposable
{
    private const int Kills = 100;

    private readonly string folder = Directory.CreateTempSubdirectory("saves").FullName;

    private string Home => Path.Combine(folder, "home");
    private string File => Path.Combine(Home, "saves.db");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Every_kind_of_value_comes_back_as_it_was_and_what_was_deleted_does_not()
    {
        using (var saves = new Saves(File))
        {
            Assert.Equal(SavesTrouble.None, saves.Trouble);
            saves.Set("Level", 7);
            saves.Set("Speed", 0.1f);
            saves.Set("Whole", 2f);
            saves.Set("Bgm", true);
            saves.Set("data_center", """{"Money":"1.5/K"}""");
            saves.Set("Gone ", 1);
            saves.Set("1001_101", 3);
            saves.Set("1001_Mission_0", "4|2");
            saves.Set("10011", 5);
            saves.Write();
            saves.Delete("Gone ");
            saves.Forget("1001_");
        }
        using (var saves = new Saves(File))
        {
            Assert.Equal((7, 0.1f, 2f, 1, true), (saves.Get("Level", 0), saves.Get("Speed", 0f), saves.Get("Whole", 0f), saves.Get("Bgm", 0),
                saves.Get("Bgm", false)));
            Assert.Equal("""{"Money":"1.5/K"}""", saves.Get("data_center", ""));
            Assert.Equal((5, false), (saves.Get("data_center", 5), saves.Has("Gone ")));
            Assert.Equal((false, false, 5), (saves.Has("1001_101"), saves.Has("1001_Mission_0"), saves.Get("10011", 0)));
            saves.DeleteAll();
        }
        using (var saves = new Saves(File)) Assert.False(saves.Has("Level"));
    }

    [Fact]
    [Trait("Category", "Long")]
    public void A_second_program_on_the_same_saves_is_refused_until_the_first_has_ended()
    {
        using (new Saves(File)) Assert.Throws<SavesInUseException>(() => new Saves(File));
        using var next = new Saves(File);
        Assert.Equal(SavesTrouble.None, next.Trouble);
    }

    [Fact]
    [Trait("Category", "Long")]
    public void Of_two_programs_that_start_at_once_where_nothing_is_saved_yet_one_is_refused()
    {
        for (int i = 0; i < 5; i++)
        {
            var file = Path.Combine(folder, $"{i}", "saves.db");
            var begun = new ConcurrentBag<Saves>();
            using var both = new Barrier(2);
            var refused = Assert.Throws<AggregateException>(() => Task.WaitAll(Enumerable.Range(0, 2).Select(_ => Task.Factory.StartNew(() =>
            {
                both.SignalAndWait();
                begun.Add(new Saves(file));
            }, TaskCreationOptions.LongRunning)).ToArray()));
            Assert.IsType<SavesInUseException>(refused.InnerExceptions.Single());
            using var first = begun.Single();
            Assert.Equal(SavesTrouble.None, first.Trouble);
        }
    }

    [Theory]
    [InlineData("its beginning")]
    [InlineData("its middle")]
    [InlineData("all of it")]
    [InlineData("the file itself")]
    public void Whatever_a_file_has_lost_is_there_again_from_the_copy_and_the_damaged_one_is_kept(string lost)
    {
        Buy();
        var damaged = System.IO.File.ReadAllBytes(File);
        if (lost == "its beginning") damaged.AsSpan(0, 100).Fill(0x5A);
        else if (lost == "its middle") damaged.AsSpan(9000, 3000).Fill(0x5A);
        else damaged = [];
        if (lost == "the file itself") System.IO.File.Delete(File);
        else System.IO.File.WriteAllBytes(File, damaged);
        System.IO.File.WriteAllText(File + ".lock", "damaged too");

        using (var saves = new Saves(File)) Assert.Equal((SavesTrouble.Damaged, 7, "bought"), Seen(saves));
        using (var saves = new Saves(File)) Assert.Equal((SavesTrouble.None, 7, "bought"), Seen(saves));
        if (damaged.Length > 0) Assert.Equal(damaged, System.IO.File.ReadAllBytes(Directory.GetFiles(Home, "*.damaged-*").Single()));
    }

    [Fact]
    public void What_a_tool_has_left_of_a_deleted_file_does_not_get_into_the_next()
    {
        Buy();
        var log = File + "-wal";
        using (var tool = new SqliteConnection($"Data Source={File};Pooling=False"))
        {
            tool.Open();
            using var run = tool.CreateCommand();
            run.CommandText = "PRAGMA journal_mode = WAL; DELETE FROM saved";
            run.ExecuteNonQuery();
            System.IO.File.Copy(log, log + "2");
        }
        System.IO.File.Delete(File);
        System.IO.File.Move(log + "2", log);

        using (var saves = new Saves(File)) Assert.Equal((SavesTrouble.Damaged, 7, "bought"), Seen(saves));
        using (var saves = new Saves(File)) Assert.Equal((SavesTrouble.None, 7, "bought"), Seen(saves));
    }

    /// <summary>Of both files, so that no copy helps.</summary>
    [Theory]
    [InlineData("a page in the middle", SavesTrouble.Damaged, 300)]
    [InlineData("all of it", SavesTrouble.Lost, 0)]
    public void Without_a_good_copy_as_much_is_saved_as_can_be_and_a_new_beginning_is_told(string lost, SavesTrouble trouble, int things)
    {
        Buy();
        foreach (var file in (string[])[File, File + ".copy"])
        {
            var damaged = System.IO.File.ReadAllBytes(file);
            damaged.AsSpan(damaged.Length / 2 / 4096 * 4096, 4096).Fill(0x5A);
            System.IO.File.WriteAllBytes(file, lost == "all of it" ? [] : damaged);
        }
        using var saves = new Saves(File);
        Assert.Equal(trouble, saves.Trouble);
        Assert.InRange(Enumerable.Range(0, 500).Count(thing => saves.Get($"Unit_{thing}", "") == "bought"), things, 499);
    }

    [Fact]
    public void No_single_wrong_bit_loses_or_changes_anything()
    {
        Buy(things: 60);
        var (sound, copy) = (System.IO.File.ReadAllBytes(File), System.IO.File.ReadAllBytes(File + ".copy"));
        var random = new Random(3);
        for (int i = 0; i < 150; i++)
        {
            var damaged = sound.ToArray();
            int at = random.Next(damaged.Length);
            damaged[at] ^= (byte)(1 << random.Next(8));
            System.IO.File.WriteAllBytes(File, damaged);
            System.IO.File.WriteAllBytes(File + ".copy", copy);
            using var saves = new Saves(File);
            Assert.Equal((at, 7, 60), (at, saves.Get("Level", 0), Enumerable.Range(0, 60).Count(thing => saves.Get($"Unit_{thing}", "") == "bought")));
        }
    }

    [Fact]
    public void A_repair_that_fails_leaves_everything_as_it_was_and_comes_later()
    {
        Buy();
        System.IO.File.WriteAllText(File, "damaged");
        Directory.CreateDirectory(File + ".new"); // where the repaired file would be written

        using (var saves = new Saves(File))
        {
            Assert.Equal((SavesTrouble.Unwritable, 7, "bought"), Seen(saves));
            saves.Write();
            Assert.Equal("damaged", System.IO.File.ReadAllText(File));

            Directory.Delete(File + ".new");
            saves.Write();
            Assert.Equal((SavesTrouble.Damaged, 7, "bought"), Seen(saves));
        }
        using (var saves = new Saves(File)) Assert.Equal((SavesTrouble.None, 7, "bought"), Seen(saves));
    }

    [LinuxTheory]
    [InlineData("a column more")]
    [InlineData("a refusal")]
    [InlineData("gone")]
    [InlineData("a copy in its place")]
    [InlineData("an old one in its place", SavesTrouble.Replaced)]
    [InlineData("half of an old one in its place", SavesTrouble.Replaced)]
    [InlineData("an old one written into it", SavesTrouble.Replaced)]
    public void Saving_goes_on_whatever_has_happened_to_the_file(string change, SavesTrouble trouble = SavesTrouble.None)
    {
        Buy();
        var old = System.IO.File.ReadAllBytes(File);
        if (change.StartsWith("half")) old = old[..(old.Length / 2)];
        if (change == "a column more") Do("ALTER TABLE saved ADD COLUMN more");
        if (change == "a refusal") Do("CREATE TRIGGER refuse BEFORE INSERT ON saved BEGIN SELECT RAISE(ABORT, 'no'); END");
        using (var saves = new Saves(File))
        {
            saves.Set("Level", 9);
            saves.Write();
            if (change == "gone") System.IO.File.Delete(File);
            if (change == "a copy in its place")
            {
                System.IO.File.Copy(File, File + "2");
                System.IO.File.Move(File + "2", File, overwrite: true);
            }
            if (trouble != SavesTrouble.None)
            {
                System.IO.File.WriteAllBytes(File + "2", old);
                if (change.EndsWith("in its place")) System.IO.File.Move(File + "2", File, overwrite: true);
                else System.IO.File.Copy(File + "2", File, overwrite: true);
            }
            saves.Set("Level", 8);
            saves.Write();
            Assert.Equal((trouble, 8, "bought"), Seen(saves));
        }
        if (trouble != SavesTrouble.None) Assert.Equal(old, System.IO.File.ReadAllBytes(Directory.GetFiles(Home, "*.other-*").Single()));
        using (var saves = new Saves(File)) Assert.Equal((SavesTrouble.None, 8, "bought"), Seen(saves));
    }

    [LinuxFact]
    public void Trouble_that_begins_while_the_game_runs_is_told_once()
    {
        using var saves = new Saves(File);
        var stage = new Stage(new Clock(), saves);
        stage.Root.Add(new SavesWatch());
        for (int level = 1; level <= 3; level++)
        {
            saves.Set("Level", level);
            saves.Write();
            stage.Frame(1 / 60f);
            if (level == 2) stage.Screen.Tap(stage.Screen.Node.Find<GreenButton>()!.ScreenPoint); // meant for what was there before
            stage.Play(seconds: 1);
            Assert.Equal(level == 1 ? 0 : 1, stage.Screen.Node.FindAll<Notice>().Count());
            if (level > 1) continue;
            System.IO.File.Delete(File);
            Directory.CreateDirectory(File);
        }
    }

    [Fact]
    public void A_text_that_cannot_be_written_is_told_loses_nothing_and_keeps_nobody_from_leaving()
    {
        bool fails = true;
        using (var saves = new Saves(File))
        {
            saves.Set("Level", 7);
            saves.SetLater("Unit_49", () => fails ? throw new InvalidOperationException() : "bought");
            saves.Write();
            Assert.Equal(SavesTrouble.Unwritable, saves.Trouble);
            fails = false;
            saves.Write();
            Assert.Equal((SavesTrouble.None, 7, "bought"), Seen(saves));
            saves.SetLater("Unit_49", () => throw new InvalidOperationException());
        }
        using (var saves = new Saves(File)) Assert.Equal((SavesTrouble.None, 7, "bought"), Seen(saves));
    }

    [Fact]
    public void What_is_no_number_and_no_text_is_refused_and_everything_else_is_saved()
    {
        using (var saves = new Saves(File))
        {
            saves.Set("Speed", 2f);
            Assert.Throws<ArgumentException>(() => saves.Set("Speed", float.NaN));
            Assert.Throws<ArgumentException>(() => Keep(DateTime.UnixEpoch));
            saves.Set("Name", "Ada \ud83d\0"); // half a sign, as it can come from a keyboard
        }
        using (var saves = new Saves(File)) Assert.Equal((SavesTrouble.None, 2f), (saves.Trouble, saves.Get("Speed", 0f)));

        static void Keep<T>(T value) where T : notnull => new Saves().Set("Speed", value); // what the compiler cannot see
    }

    [Fact]
    public void Where_nothing_can_be_written_the_game_runs_on_and_saves_as_soon_as_it_can()
    {
        System.IO.File.WriteAllText(Home, "a file where the folder should be");
        using (var saves = new Saves(File))
        {
            saves.Set("Level", 7);
            saves.Write();
            Assert.Equal((SavesTrouble.Unwritable, 7), (saves.Trouble, saves.Get("Level", 0)));

            System.IO.File.Delete(Home);
            Buy(); // there was a game all the time
            saves.Write();
            Assert.Equal(SavesTrouble.Replaced, saves.Trouble);
        }
        using (var saves = new Saves(File)) Assert.Equal((7, false), (saves.Get("Level", 0), saves.Has("Unit_49")));
        using (var saves = new Saves(Directory.GetFiles(Home, "*.other-*").Single())) Assert.True(saves.Has("Unit_49"));
    }

    [Theory]
    [InlineData(true, 1.1f)]
    [InlineData(false, 30.1f)]
    public void What_the_player_does_is_on_the_disk_a_second_later_and_what_goes_on_by_itself_after_half_a_minute(bool isPlaying, float seconds)
    {
        using var saves = new Saves(File);
        var stage = new Stage(new Clock(), saves);
        saves.Set("Level", 7);
        if (isPlaying) stage.Input.Press();
        stage.Play(seconds - 0.2f);
        Assert.False(IsOnDisk());
        stage.Play(seconds: 0.3f);
        Assert.True(SpinWait.SpinUntil(IsOnDisk, TimeSpan.FromMinutes(1))); // the game does not wait for the disk
    }

    [Fact]
    public void What_a_film_brings_is_on_the_disk_at_once_though_the_last_press_was_long_ago()
    {
        using var saves = new Saves(File);
        var stage = new Stage(new Clock(), saves);
        stage.Root.Add(new SDKManager());
        _ = (SDKGAAnalytics.Instance, GameManager.Instance);
        stage.Play(seconds: 5);
        AdsManager.WatchAd("Test").Then(() => saves.Set("Level", 7));
        stage.Play(seconds: 7);
        Assert.Equal(7, saves.Get("Level", 0));
        Assert.True(SpinWait.SpinUntil(IsOnDisk, TimeSpan.FromMinutes(1)));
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

    private bool IsOnDisk()
    {
        System.IO.File.Copy(File, File + "2", overwrite: true);
        using var seen = new Saves(File + "2");
        return seen.Get("Level", 0) == 7;
    }

    private static (SavesTrouble, int, string) Seen(Saves saves) => (saves.Trouble, saves.Get("Level", 0), saves.Get("Unit_49", ""));

    private void Buy(int things = 500)
    {
        using var saves = new Saves(File);
        saves.Set("Level", 7);
        for (int i = 0; i < things; i++) saves.Set($"Unit_{i}", "bought");
    }

    private void Do(string command)
    {
        using var database = new SqliteConnection($"Data Source={File};Pooling=False");
        database.Open();
        using var run = database.CreateCommand();
        run.CommandText = command;
        run.ExecuteNonQuery();
    }
}
