using System.Diagnostics;
using Tables;

namespace Tests;

/// <summary>Sets the game up on machines that lack something.</summary>
public sealed class SetupTests : IDisposable
{
    private static readonly string Root = Path.GetDirectoryName(Repository.Game)!;

    private readonly string folder = Directory.CreateTempSubdirectory("setup").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Whoever_may_not_install_anything_is_told_what_is_missing()
    {
        var machine = Path.Combine(folder, "machine"); // where nothing is installed and nobody is root
        File.WriteAllText(machine, "PATH=; dpkg() { return 1; }; id() { echo 1000; }");

        var (code, said) = Run("bash", [Path.Combine(Root, ".ci/install"), "libone", "libtwo"], ("BASH_ENV", machine));

        Assert.Equal(1, code);
        Assert.Contains("libone libtwo", said);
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
