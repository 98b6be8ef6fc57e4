/*
 * Warns when code in one top folder of a project names a type from a folder that the plan puts on
 * a higher floor. At the start of a compilation the plan is read into a House, which all later
 * checks of that compilation share. Check then runs for each simple or generic name, finds the
 * room of the file and of the type behind the name, and asks the House whether the step upwards is
 * allowed. Depths count from 0 at the top, so a smaller number means a higher floor.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Collections.Immutable;
using System.IO;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Zorpa.Analyzers;

/// <summary>
/// The game's rooms lie on floors, and a room uses only what lies on its own floor or below. Which room lies where, and
/// which classes are exceptions, is said in the project's Floors.txt.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FloorAnalyzer : DiagnosticAnalyzer
{
    private const string PlanName = "Floors.txt";

    private static readonly DiagnosticDescriptor Rule = new(
        "ZORPA002", "Call to a higher floor",
        "{0} lies in {1}/, above {2}/; let the lower room tell and the higher one listen, or move what both need down",
        "Design", DiagnosticSeverity.Warning, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        // Checks may run on several threads at once, so whatever they share in House must be
        // read-only after its constructor or concurrent.
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(start =>
        {
            // The plan must be handed to the compiler as an additional file; without it nothing is
            // registered and the rule stays silent.
            var plan = start.Options.AdditionalFiles.FirstOrDefault(file => Path.GetFileName(file.Path) == PlanName);
            if (plan?.GetText(start.CancellationToken) is not { } text) return;
            // The folder of the plan counts as the root of the project, and rooms are the folders
            // directly below it.
            var house = new House(Path.GetDirectoryName(plan.Path)!, text.Lines.Select(line => line.ToString()));
            start.RegisterSyntaxNodeAction(c => Check(c, house), SyntaxKind.IdentifierName, SyntaxKind.GenericName);
        });
    }

    private static void Check(SyntaxNodeAnalysisContext context, House house)
    {
        // A file directly in the root yields its own file name as the room, which counts as top
        // unless the plan lists it.
        var room = house.RoomOf(context.Node.SyntaxTree.FilePath);
        // What a file is using counts where it is used.
        if (house.IsTop(room) || CallerOf(context.Node) is not { } caller || context.Node.IsPartOfStructuredTrivia()) return;
        var symbol = context.SemanticModel.GetSymbolInfo(context.Node, context.CancellationToken).Symbol;
        // A type stands for itself and a member for the type that contains it. Namespaces and
        // unresolved names have neither and end here.
        if ((symbol as INamedTypeSymbol ?? symbol?.ContainingType) is not { } type) return;
        while (type.ContainingType is { } outer) type = outer;
        // Both names are those of outermost types, so an exception for a class also covers the
        // types nested in it.
        if (!house.IsAbove(room, type, out var above) || house.MayCall(caller, type.Name)) return;
        context.ReportDiagnostic(Diagnostic.Create(Rule, context.Node.GetLocation(), type.Name, above, room));
    }

    /// <summary>The outermost type around it.</summary>
    private static string? CallerOf(SyntaxNode node) => node.Ancestors().OfType<BaseTypeDeclarationSyntax>().LastOrDefault()?.Identifier.Text;

    /// <summary>A line of rooms for each floor, from the top down, and then "caller > called: reason" for the exceptions.</summary>
    private sealed class House
    {
        private const string Everybody = "*";

        private readonly string _folder;
        /// <summary>
        /// Floor of each room, 0 being the top; rooms on one line of the plan share a number and
        /// may use each other.
        /// </summary>
        private readonly Dictionary<string, int> _depths = new();
        private readonly HashSet<(string Caller, string Called)> _exceptions = new();
        /// <summary>
        /// Remembers the room of each type, since the same types are named again and again; filled
        /// by concurrent checks.
        /// </summary>
        private readonly ConcurrentDictionary<ISymbol, string> _rooms = new(SymbolEqualityComparer.Default);

        public House(string folder, IEnumerable<string> lines)
        {
            _folder = folder;
            var depth = 0;
            // Blank lines and lines that begin with # are dropped before counting, so they don't
            // push the floors below them down.
            foreach (var line in lines.Where(line => line != "" && line[0] != '#'))
            {
                var words = line.Split(' ');
                // "Shop > Menu: opens it" becomes the pair (Shop, Menu); the words after the colon
                // are not kept. A line "Shop Town" is a floor with two rooms instead.
                if (words.Length > 2 && words[1] == ">")
                {
                    _exceptions.Add((words[0], words[2].TrimEnd(':')));
                    continue;
                }
                foreach (var room in words) _depths[room] = depth;
                depth++;
            }
        }

        /// <summary>Also for files outside of all rooms.</summary>
        public bool IsTop(string room) => !_depths.TryGetValue(room, out var depth) || depth == 0;

        /// <summary>The first folder inside of the project.</summary>
        public string RoomOf(string file) =>
            file.StartsWith(_folder, StringComparison.Ordinal) ? file.Substring(_folder.Length + 1).Split('/', '\\')[0] : "";

        /// <summary>
        /// Needs a room for which IsTop said false, as the lookup of its depth throws for an
        /// unknown one. Types from unlisted rooms are never above.
        /// </summary>
        public bool IsAbove(string room, INamedTypeSymbol type, out string above)
        {
            above = _rooms.GetOrAdd(type.OriginalDefinition, RoomOf);
            return _depths.TryGetValue(above, out var depth) && depth < _depths[room];
        }

        /// <summary>
        /// A type from a referenced assembly has no source here and gets "". A partial type counts
        /// by its first declaration.
        /// </summary>
        private string RoomOf(ISymbol type) =>
            type.DeclaringSyntaxReferences.Select(place => RoomOf(place.SyntaxTree.FilePath)).FirstOrDefault() ?? "";

        /// <summary>
        /// The star works on either side: "* &gt; Log: reason" opens Log to everybody, "Shop &gt;
        /// *: reason" lets Shop call everything.
        /// </summary>
        public bool MayCall(string caller, string called) =>
            _exceptions.Contains((Everybody, called)) || _exceptions.Contains((caller, Everybody)) || _exceptions.Contains((caller, called));
    }
}
