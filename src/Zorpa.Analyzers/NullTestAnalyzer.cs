/*
 * Reports comparisons with null and null patterns whose tested value is an engine object or
 * derives from one. Initialize looks up the engine's base class once per compilation and passes it
 * to two checks, one for == and != and one for "is" patterns. Each check only finds the tested
 * operand; Report decides by its type whether there is something to say.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Zorpa.Analyzers;

/// <summary>
/// A destroyed scene object or component is still an object, so a test for null lets it pass.
/// This reports such tests and names the question to ask instead.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class NullTestAnalyzer : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Rule = new(
        "ZORPA001", "Null test on an engine object",
        "{0} can be destroyed and still not be null; ask .Exists()",
        "Correctness", DiagnosticSeverity.Warning, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(start =>
        {
            // A compilation that can't see the engine has nothing to check, so no action is
            // registered for it.
            if (start.Compilation.GetTypeByMetadataName("Zorpa.Engine.EngineObject") is not { } engineObject) return;
            start.RegisterOperationAction(c => CheckComparison(c, engineObject), OperationKind.Binary);
            start.RegisterOperationAction(c => CheckPattern(c, engineObject), OperationKind.IsPattern);
        });
    }

    private static void CheckComparison(OperationAnalysisContext context, INamedTypeSymbol engineObject)
    {
        var comparison = (IBinaryOperation)context.Operation;
        if (comparison.OperatorKind is not (BinaryOperatorKind.Equals or BinaryOperatorKind.NotEquals)) return;
        // Null may stand on either side, as in "door == null" and "null == door"; the other
        // operand is the one tested.
        if (IsNull(comparison.RightOperand)) Report(context, comparison.LeftOperand, engineObject);
        else if (IsNull(comparison.LeftOperand)) Report(context, comparison.RightOperand, engineObject);
    }

    private static void CheckPattern(OperationAnalysisContext context, INamedTypeSymbol engineObject)
    {
        var test = (IIsPatternOperation)context.Operation;
        // One "not" is taken off, so "door is not null" is treated like "door is null". Patterns
        // that aren't a constant, such as "is { }", are not reported.
        var pattern = test.Pattern is INegatedPatternOperation negated ? negated.Pattern : test.Pattern;
        if (pattern is IConstantPatternOperation constant && IsNull(constant.Value)) Report(context, test.Value, engineObject);
    }

    /// <summary>
    /// HasValue must be asked as well: an operand that is no constant also has a null Value.
    /// </summary>
    private static bool IsNull(IOperation operation) => operation.ConstantValue is { HasValue: true, Value: null };

    /// <summary>
    /// Conversions are peeled off first, because the compiler may wrap the operand in one to object
    /// or a base class, which would hide the declared type. For "(object)door == null" the type of
    /// door is what counts.
    /// </summary>
    private static void Report(OperationAnalysisContext context, IOperation tested, INamedTypeSymbol engineObject)
    {
        while (tested is IConversionOperation conversion) tested = conversion.Operand;
        // Climbs from the type itself through its base classes, so the engine's base class matches
        // too. An operand without a type skips the loop.
        for (var type = tested.Type; type is not null; type = type.BaseType)
        {
            if (!SymbolEqualityComparer.Default.Equals(type, engineObject)) continue;
            context.ReportDiagnostic(Diagnostic.Create(Rule, tested.Syntax.GetLocation(), tested.Type!.Name));
            return;
        }
    }
}
