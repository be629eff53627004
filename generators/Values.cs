using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Operations;

namespace Lantern.Generators;

/// <summary>
/// Everything that an expression can name, as far as the source tells: a text, in which * stands for what is worked out while playing;
/// @ and the variable of the graph that holds it; # and the name by which an object was looked up.
/// </summary>
static class Values
{
    const string Unknown = "*";

    public static IEnumerable<string> Of(IOperation value) => All(value).Where(name => name.Trim('*') != "").Distinct();

    static IEnumerable<string> All(IOperation? value) =>
        value switch
        {
            { ConstantValue: { HasValue: true, Value: string text } } => [text],
            IConversionOperation conversion => All(conversion.Operand),
            IConditionalOperation choice => All(choice.WhenTrue).Concat(All(choice.WhenFalse)),
            ICoalesceOperation choice => All(choice.Value).Concat(All(choice.WhenNull)),
            ISwitchExpressionOperation choice => choice.Arms.SelectMany(arm => All(arm.Value)),
            ICollectionExpressionOperation list => list.Elements.SelectMany(All),
            IArrayCreationOperation { Initializer: { } list } => list.ElementValues.SelectMany(All),
            ISpreadOperation list => All(list.Operand),
            IArrayElementReferenceOperation entry => All(entry.ArrayReference),
            IPropertyReferenceOperation { Property.IsIndexer: true } entry => All(entry.Instance),
            IBinaryOperation { OperatorKind: BinaryOperatorKind.Add } sum => Joined([sum.LeftOperand, sum.RightOperand]),
            IInterpolatedStringOperation text => Joined(text.Parts.Select(part => part.ChildOperations.First())),
            IPropertyReferenceOperation { Property.Name: "Self" } => ["@Self"],
            IFieldReferenceOperation { Instance: null or IInstanceReferenceOperation } held => ["@" + held.Field.Name],
            // a parameter of a primary constructor is kept in a field of this name
            IParameterReferenceOperation { Parameter: { ContainingSymbol.Name: ".ctor" } held } => [$"@<{held.Name}>P"],
            ILocalReferenceOperation local => All(Origin(local)),
            IInvocationOperation call => Returned(call),
            _ => [Unknown],
        };

    static IEnumerable<string> Returned(IInvocationOperation call) =>
        call.TargetMethod.Name switch
        {
            "FindObject" or "GetObjectByName" => call.Arguments.SelectMany(given => Of(given.Value)).Select(name => name[0] == '@' ? name : "#" + name),
            "RandomFrom" or "At" or "ToArray" or "OrNull" => All(call.Instance as IFieldReferenceOperation ?? call.Arguments.FirstOrDefault()?.Value),
            _ => [Unknown],
        };

    static IEnumerable<string> Joined(IEnumerable<IOperation> parts) =>
        parts.Aggregate<IOperation, IEnumerable<string>>([""], (heads, part) =>
            heads.SelectMany(head => All(part).Select(tail => head + (tail.StartsWith("@") ? Unknown : tail)))
        );

    /// <summary>What a local variable is given where it is declared.</summary>
    static IOperation? Origin(ILocalReferenceOperation local)
    {
        var given = local.Local.DeclaringSyntaxReferences.FirstOrDefault()?.GetSyntax() switch
        {
            VariableDeclaratorSyntax variable => variable.Initializer?.Value,
            ForEachStatementSyntax loop => loop.Expression,
            SingleVariableDesignationSyntax { Parent.Parent: IsPatternExpressionSyntax test } => test.Expression,
            SingleVariableDesignationSyntax { Parent.Parent: UnaryPatternSyntax { Parent: IsPatternExpressionSyntax test } } => test.Expression,
            _ => null,
        };
        return given == null || given.Span.Contains(local.Syntax.Span) ? null : local.SemanticModel?.GetOperation(given);
    }
}
