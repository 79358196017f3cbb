using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rules;

/// <summary>
/// All features of the game stand on its core and its interface, which know none of them. The compiler refuses whatever is used there and declared in a folder
/// above. A class may have parts in several folders: what its part in the core declares is the core's.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FolderRules() : HouseRules(Above)
{
    private static readonly DiagnosticDescriptor Above = Refuse("UsedFromBelow", "{0} uses nothing above it, and this is declared in {1}: "
        + "move the code that needs it there, let its user hand over what it needs, or tell what happens as news");

    // From below. Each may use those before it.
    private static readonly string[] Folders = ["Game/Core", "Game/Ui"];

    protected override void Watch(AnalysisContext context) => context.RegisterSemanticModelAction(static file =>
    {
        var code = file.SemanticModel.SyntaxTree;
        int floor = Array.FindIndex(Folders, folder => IsIn(folder, code.FilePath));
        if (floor < 0) return;
        foreach (var name in code.GetRoot(file.CancellationToken).DescendantNodes().OfType<SimpleNameSyntax>())
            if (file.SemanticModel.GetSymbolInfo(name, file.CancellationToken).Symbol is { } used && FindAbove(floor, used) is { } place)
                file.ReportDiagnostic(Diagnostic.Create(Above, name.GetLocation(), Folders[floor], place));
    });

    // Nothing for what a library declares, this folder or one below it.
    private static string? FindAbove(int floor, ISymbol used)
    {
        if (used is INamespaceSymbol) return null;
        var places = used.Locations.Where(static place => place.IsInSource).Select(static place => place.SourceTree!.FilePath).ToArray();
        return places.Any(place => Folders.Take(floor + 1).Any(folder => IsIn(folder, place)))
            ? null
            : places.FirstOrDefault(static place => IsIn("Game", place));
    }

    private static bool IsIn(string folder, string path) => path.Replace('\\', '/').Contains($"/{folder}/");
}
