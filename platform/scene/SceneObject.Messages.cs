using System.Reflection;

namespace Lantern.Platform;

// Operations called by their name: animation events, and the few places where the game does not know who listens.
public sealed partial class SceneObject
{
    static readonly Dictionary<(Type, string, bool), MethodInfo?> operations = [];

    /// <summary>Calls that operation of every behaviour that has one, before the call returns. Nobody needs to answer.</summary>
    public void Send(string operation, object? argument = null)
    {
        foreach (var behaviour in behaviours.ToArray())
            Call(behaviour, operation, argument);
    }

    /// <summary>It first, then all above it.</summary>
    public void SendUp(string operation, object? argument = null)
    {
        foreach (var receiver in Above().ToArray())
            receiver.Send(operation, argument);
    }

    /// <summary>It first, then all below it.</summary>
    public void SendDown(string operation, object? argument = null)
    {
        foreach (var receiver in Below().ToArray())
            receiver.Send(operation, argument);
    }

    static void Call(Behaviour behaviour, string operation, object? argument)
    {
        if (behaviour.IsDestroyed || Find(behaviour.GetType(), operation, argument != null) is not { } found)
            return;
        try
        {
            found.Invoke(behaviour, found.GetParameters().Length == 0 ? null : [argument]);
        }
        catch (Exception exception)
        {
            Log.Exception(behaviour, exception is TargetInvocationException { InnerException: { } inner } ? inner : exception);
        }
    }

    static MethodInfo? Find(Type type, string operation, bool withArgument)
    {
        if (operations.TryGetValue((type, operation, withArgument), out var known))
            return known;
        var named = type.GetMethods().Where(method => method.Name == operation && !method.IsStatic).ToArray();
        var found = Array.Find(named, method => method.GetParameters().Length == (withArgument ? 1 : 0))
            ?? Array.Find(named, method => method.GetParameters().Length <= 1);
        return operations[(type, operation, withArgument)] = found;
    }
}
