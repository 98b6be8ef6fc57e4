/*
 * Suppresses CS0649 and IDE0044 on fields that carry the engine's authored attribute.
 * ReportSuppressions goes from the place of each reported diagnostic to the symbol declared there,
 * and IsAuthored decides by the symbol's attributes.
 */
using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Zorpa.Analyzers;

/// <summary>
/// Content fills authored fields while the game runs, which the compiler can't see: it would call them never
/// assigned, or ask to make them readonly.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class AuthoredFieldSuppressor : DiagnosticSuppressor
{
    public override ImmutableArray<SuppressionDescriptor> SupportedSuppressions { get; } = ImmutableArray.Create(
        new SuppressionDescriptor("ZORPA101", "CS0649", "Content assigns authored fields"),
        new SuppressionDescriptor("ZORPA102", "IDE0044", "Content assigns authored fields"));

    public override void ReportSuppressions(SuppressionAnalysisContext context)
    {
        foreach (var diagnostic in context.ReportedDiagnostics)
        {
            if (diagnostic.Location.SourceTree is not { } tree) continue;
            var node = tree.GetRoot(context.CancellationToken).FindNode(diagnostic.Location.SourceSpan);
            // Null when the node declares nothing; the comparison with true below then skips it
            // just like a field without the attribute.
            var field = context.GetSemanticModel(tree).GetDeclaredSymbol(node, context.CancellationToken);
            if (field?.GetAttributes().Any(IsAuthored) != true) continue;
            // First finds a match because the compiler hands over only diagnostics whose ids are
            // listed in SupportedSuppressions.
            var suppression = SupportedSuppressions.First(known => known.SuppressedDiagnosticId == diagnostic.Id);
            context.ReportSuppression(Suppression.Create(suppression, diagnostic));
        }
    }

    /// <summary>
    /// Compared by full name, so a renamed or moved attribute must be changed here too.
    /// </summary>
    private static bool IsAuthored(AttributeData attribute) =>
        attribute.AttributeClass?.ToDisplayString() == "Zorpa.Engine.AuthoredAttribute";
}
