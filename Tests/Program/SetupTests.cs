using System.Diagnostics;
using Tables;

namespace Tests;

/// <summary>Sets the game up on machines that lack something.</summary>
public sealed class SetupTests : IDisposable
{
    private static readonly string Root = Path.GetDirectoryName(Repository.Game)!;

    private readonly string folder = Directory.CreateTempSubdirectory("setup").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [LinuxTheory]
    [InlineData("ldconfig() { echo libone.so libtwo.so; }", 0, "")] // everything is there, and no package manager that we know
    [InlineData("ldconfig() { return 1; }", 0, "")] // nobody can tell
    [InlineData("ldconfig() { echo libone.so; }", 1, "libtwo.so")]
    [InlineData("ldconfig() { echo none; }; apt-get() { :; }; id() { echo 1000; }", 1, "one two")] // nobody may install anything
    // It is there in name only.
    [InlineData("ldconfig() { echo none; }; apt-get() { return 1; }; sudo() { echo Password; }; id() { echo 1000; }", 1, "These are missing")]
    [InlineData("ldconfig() { echo none; }; apt-get() { :; }; sudo() { return 1; }; id() { echo 1000; }", 1, "These are missing")] // nothing came of it
    public void Only_what_is_missing_is_installed_or_else_told(string machine, int code, string told)
    {
        var file = Path.Combine(folder, "machine");
        File.WriteAllText(file, $"PATH=; {machine}");

        var (ended, said) = Run("bash", [Path.Combine(Root, ".ci/install"), "libone.so:one", "libtwo.so|libzwei.so:two"], ("BASH_ENV", file));

        Assert.Equal(code, ended);
        Assert.True(told.Length > 0 ? said.Contains(told) && !said.Contains("Password") : said.Length == 0, said);
    }

    [Fact]
    public void No_two_names_differ_in_capitals_alone()
    {
        Assert.Empty(Names(Root).GroupBy(name => name, StringComparer.OrdinalIgnoreCase).Where(same => same.Count() > 1).SelectMany(same => same));

        // Of those, Windows and macOS keep one. A folder in which only something built is left counts for nothing.
        static string[] Names(string folder)
        {
            var inner = Directory.GetDirectories(folder).Where(name => Path.GetFileName(name) is not (".git" or "bin" or "obj"));
            string[] names = [.. Directory.GetFiles(folder), .. inner.SelectMany(Names)];
            return names.Length > 0 ? [folder, .. names] : [];
        }
    }

    [Fact]
    [Trait("Category", "Long")]
    public void The_game_can_be_built_where_nobody_tells_the_weaknesses_of_packages()
    {
        foreach (var settings in Directory.GetFiles(Root, "Directory.*.props")) File.Copy(settings, Path.Combine(folder, Path.GetFileName(settings)));
        File.WriteAllText(Path.Combine(folder, "nuget.config"), """
            <configuration><auditSources><clear /><add key="nobody" value="http://127.0.0.1:9/index.json" allowInsecureConnections="true" /></auditSources></configuration>
            """);
        var project = Path.Combine(folder, "Rules.csproj"); // the one that needs no other
        File.WriteAllText(project, """<Project Sdk="Microsoft.NET.Sdk"><ItemGroup><PackageReference Include="Microsoft.Data.Sqlite" /></ItemGroup></Project>""");

        var (code, said) = Run("dotnet", ["restore", project]);

        Assert.Contains("NU1900", said);
        Assert.True(code == 0, said);
    }

    [Fact]
    [Trait("Category", "Long")]
    public void What_is_built_for_another_system_lies_apart_and_gets_no_code_of_this_one()
    {
        Assert.NotEqual(Place(), Place("-p:RuntimeIdentifier=win-x64"));

        static string Place(params string[] settings) =>
            Run("dotnet", ["msbuild", Path.Combine(Root, "Program"), "-getProperty:IntermediateOutputPath", .. settings]).Said;
    }

    private static (int Code, string Said) Run(string program, string[] arguments, (string Name, string Value)? setting = null)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        if (setting is var (name, value)) start.Environment[name] = value;
        using var running = Process.Start(start)!;
        var error = running.StandardError.ReadToEndAsync();
        var said = running.StandardOutput.ReadToEnd() + error.Result;
        running.WaitForExit();
        return (running.ExitCode, said);
    }
}
