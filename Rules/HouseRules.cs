using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rules;

/// <summary>What the compiler refuses in this house, except in code that tools have written.</summary>
public abstract class HouseRules(params DiagnosticDescriptor[] refused) : DiagnosticAnalyzer
{
    public sealed override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } = [.. refused];

    public sealed override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        Watch(context);
    }

    /// <summary>Names what it wants to see of the code.</summary>
    protected abstract void Watch(AnalysisContext context);

    /// <param name="sentence">What is wrong, and what to do instead.</param>
    protected static DiagnosticDescriptor Refuse(string id, string sentence) =>
        new(id, sentence, sentence, nameof(Rules), DiagnosticSeverity.Error, isEnabledByDefault: true);
}
