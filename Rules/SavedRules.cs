using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Rules;

/// <summary>The file of the saved keys holds only a few kinds of values. The compiler refuses all others, since that only goes wrong while playing.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class SavedRules() : HouseRules(Kind)
{
    private static readonly DiagnosticDescriptor Kind = Refuse("SavedKind", "This cannot be saved: make it an int, a float, a bool or a string");

    protected override void Watch(AnalysisContext context) => context.RegisterOperationAction(static found =>
    {
        if (!CanBeSaved(FindSaved(found.Operation))) found.ReportDiagnostic(Diagnostic.Create(Kind, found.Operation.Syntax.GetLocation()));
    }, OperationKind.Invocation, OperationKind.ObjectCreation);

    private static ITypeSymbol? FindSaved(IOperation operation) => operation switch
    {
        IInvocationOperation { TargetMethod: { Name: "Set", IsGenericMethod: true } set } when Is(set.ContainingType, "Engine.Saves") => set.TypeArguments[0],
        IObjectCreationOperation { Type: INamedTypeSymbol { Name: "Saved" } key } when Is(key, "Engine.Saved<T>") => key.TypeArguments[0],
        _ => null,
    };

    private static bool Is(ITypeSymbol type, string name) => type.OriginalDefinition.ToDisplayString() == name;

    private static bool CanBeSaved(ITypeSymbol? kind) => kind is null or ITypeParameterSymbol
        or { SpecialType: SpecialType.System_Int32 or SpecialType.System_Single or SpecialType.System_Boolean or SpecialType.System_String };
}
