using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rules;

/// <summary>A line is as long as one can read, and as <c>.editorconfig</c> says. Drawings and long texts cannot be broken.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class LineRules() : HouseRules(Length)
{
    private const int Longest = 160, LongText = 80;

    private static readonly DiagnosticDescriptor Length = Refuse("LineLength", "This line is longer than 160 letters: go on in the next one");

    protected override void Watch(AnalysisContext context) => context.RegisterSyntaxTreeAction(static file =>
    {
        foreach (var line in file.Tree.GetText(file.CancellationToken).Lines)
            if (line.Span.Length > Longest && CountText(file.Tree.GetRoot(file.CancellationToken), line.Span) < LongText)
                file.ReportDiagnostic(Diagnostic.Create(Length, Location.Create(file.Tree, line.Span)));
    });

    private static int CountText(SyntaxNode root, Microsoft.CodeAnalysis.Text.TextSpan line) => root.DescendantTokens(line)
        .Where(static token => token.Kind() is SyntaxKind.StringLiteralToken or SyntaxKind.InterpolatedStringTextToken
            or SyntaxKind.SingleLineRawStringLiteralToken or SyntaxKind.MultiLineRawStringLiteralToken)
        .Sum(static token => token.Span.Length);
}
