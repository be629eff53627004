namespace Lantern.Platform.Scripting;

/// <summary>An object variable that the scene may leave empty: the graph then looks for an active object of that name when it starts, once.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FoundAtStartAttribute(string name) : Attribute
{
    public string Name => name;
}
