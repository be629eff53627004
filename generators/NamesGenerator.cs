using System.Linq;
using System.Threading;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Lantern.Generators;

/// <summary>Notes on the assembly, for the room check, which names each class of graphs uses.</summary>
[Generator]
public sealed class NamesGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var classes = context.SyntaxProvider.CreateSyntaxProvider(
            static (node, _) => node is ClassDeclarationSyntax,
            static (found, _) => (ClassDeclarationSyntax)found.Node
        );
        context.RegisterImplementationSourceOutput(classes.Collect().Combine(context.CompilationProvider), static (output, all) =>
        {
            // reading a graph takes as long as compiling it, and generators are run on one core
            var cancel = output.CancellationToken;
            var notes = all.Left.AsParallel().AsOrdered().WithCancellation(cancel).Select(source => Note(source, all.Right, cancel));
            output.AddSource("Uses.g.cs", string.Concat(notes));
        });
    }

    static string Note(ClassDeclarationSyntax source, Compilation compilation, CancellationToken cancel)
    {
#pragma warning disable RSEXPERIMENTAL001 // Nothing here asks what can be null, and finding out takes most of the time.
        var model = compilation.GetSemanticModel(source.SyntaxTree, SemanticModelOptions.DisableNullableAnalysis);
#pragma warning restore RSEXPERIMENTAL001
        if (model.GetDeclaredSymbol(source, cancel) is not INamedTypeSymbol graph || !graph.IsContent())
            return "";
        var lines = string.Join("\n", NamesUsed.In(source, model, cancel));
        return lines == "" ? "" : $"[assembly: global::Lantern.Graphs.Uses(typeof({graph.TypeOf()}), {SymbolDisplay.FormatLiteral(lines, quote: true)})]\n";
    }
}
