using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Operations;

namespace Lantern.Generators;

/// <summary>Whether a method has switched an object on or off when it waits for its animation. That of a hidden object never ends.</summary>
static class Visibility
{
    /// <summary>A member of the enum Named. Only statements of the same block count as certain.</summary>
    public static string KindOfWait(IInvocationOperation wait, string name)
    {
        var block = Ancestors(wait).OfType<IBlockOperation>().FirstOrDefault();
        var switches = Ancestors(wait).Last().Descendants().OfType<IInvocationOperation>().Where(call => SwitchOf(call, name) != null).ToArray();
        if (switches.LastOrDefault(call => call.Syntax.SpanStart < wait.Syntax.SpanStart) is { } before)
            return before.Parent?.Parent == block && SwitchOf(before, name) == "Hidden" ? "AnimatedAfterHidden" : "Animated";
        var showsLater = wait.Parent is IAwaitOperation && switches.FirstOrDefault() is { } after && SwitchOf(after, name) == "Shown";
        return showsLater ? "AnimatedBeforeShown" : "Animated";
    }

    static string? SwitchOf(IInvocationOperation call, string name) =>
        (
            from argument in call.Arguments
            from mark in argument.Parameter?.GetAttributes() ?? []
            where mark.AttributeClass?.Name == "NamesAttribute" && mark.EnumArgument() is "Shown" or "Hidden" && Values.Of(argument.Value).Contains(name)
            select mark.EnumArgument()
        ).FirstOrDefault();

    static IEnumerable<IOperation> Ancestors(IOperation operation)
    {
        for (var next = operation.Parent; next != null; next = next.Parent)
            yield return next;
    }
}
