using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Rules;

/// <summary>
/// What is built once stands in every world. The compiler refuses code that asks in which one it is, since it would go wrong in the next new one.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class WorldRules() : HouseRules(Asked)
{
    private static readonly DiagnosticDescriptor Asked =
        Refuse("WorldAsked", "This asks in which world it is: let the Theme answer what you want to know, or the WorldKind");

    protected override void Watch(AnalysisContext context) => context.RegisterOperationAction(static found =>
    {
        if (found.ContainingSymbol.ContainingType?.Name != "Worlds" && found.Operation.ChildOperations.Any(IsHere)
            && found.Operation.Descendants().Any(IsNamed))
            found.ReportDiagnostic(Diagnostic.Create(Asked, found.Operation.Syntax.GetLocation()));
    }, OperationKind.Binary, OperationKind.IsPattern);

    private static bool IsHere(IOperation side) => side is IPropertyReferenceOperation { Property.Name: "WorldId" };

    private static bool IsNamed(IOperation part) => part is IFieldReferenceOperation { Field.ContainingType.Name: "Worlds" };
}
