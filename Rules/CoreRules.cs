using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rules;

/// <summary>
/// All features of the game stand on its core, which knows none of them. The compiler refuses whatever is used there and declared in another folder of the
/// game. A class may have parts in several folders: what its part in the core declares is the core's.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class CoreRules : DiagnosticAnalyzer
{
    private const string Sentence = "The core of the game uses nothing above it, and this is declared in {0}: move it there, or let the feature tell the core";

    private static readonly DiagnosticDescriptor Above = new("CoreUses", Sentence, Sentence, "Folders", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Above];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterSemanticModelAction(static file =>
        {
            var code = file.SemanticModel.SyntaxTree;
            if (!IsIn("/Game/Core/", code.FilePath)) return;
            foreach (var name in code.GetRoot(file.CancellationToken).DescendantNodes().OfType<SimpleNameSyntax>())
                if (file.SemanticModel.GetSymbolInfo(name, file.CancellationToken).Symbol is { } used && FindAbove(used) is { } place)
                    file.ReportDiagnostic(Diagnostic.Create(Above, name.GetLocation(), place));
        });
    }

    // Nothing for what the core or a library declares.
    private static string? FindAbove(ISymbol used)
    {
        if (used is INamespaceSymbol) return null;
        var places = used.Locations.Where(static place => place.IsInSource).Select(static place => place.SourceTree!.FilePath).ToArray();
        return places.Any(static place => IsIn("/Game/Core/", place)) ? null : places.FirstOrDefault(static place => IsIn("/Game/", place));
    }

    private static bool IsIn(string folder, string path) => path.Replace('\\', '/').Contains(folder);
}
