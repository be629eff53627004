using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Lantern.Generators;

/// <summary>Finds the methods marked with [Effect] that a handler can come to.</summary>
static class Effects
{
    public static IEnumerable<string> Of(ISymbol method) =>
        method.GetAttributes().Where(mark => mark.AttributeClass?.Name == "EffectAttribute").Select(mark => mark.EnumArgument());

    /// <summary>Follows names through the methods of the graph and its bases. By syntax alone: binding every body again would double the build time.</summary>
    public static IEnumerable<string> ReachedFrom(IOperation handler)
    {
        var graph = handler.SemanticModel!.GetEnclosingSymbol(handler.Syntax.SpanStart)!.ContainingType;
        var (seen, effects) = (new HashSet<string>(), new SortedSet<string>());
        var ahead = new Stack<SyntaxNode>([handler.Syntax]);
        while (ahead.Count > 0)
        {
            var names = ahead.Pop().DescendantNodesAndSelf().OfType<SimpleNameSyntax>().Select(name => name.Identifier.Text).Where(seen.Add).ToArray();
            foreach (var method in names.SelectMany(name => graph.Bases().SelectMany(type => type.GetMembers(name))).OfType<IMethodSymbol>())
            {
                effects.UnionWith(Of(method));
                foreach (var body in method.DeclaringSyntaxReferences)
                    ahead.Push(body.GetSyntax());
            }
        }
        return effects;
    }
}
