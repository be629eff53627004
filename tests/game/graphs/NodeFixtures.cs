namespace Lantern.Tests;

/// <summary>Things to put on the stage, and a look at what nodes answer.</summary>
static class NodeFixtures
{
    /// <summary>A named thing that stands in the room and is known by its name.</summary>
    public static SceneObject Place(string name, params Behaviour[] behaviours)
    {
        var thing = new SceneObject(name);
        thing.Add(new IndexableItem());
        foreach (var behaviour in behaviours)
            thing.Add(behaviour);
        World.Current.Load(thing);
        World.Current.Frame();
        return thing;
    }

    /// <summary>A node whose socket has been called.</summary>
    public static T Begun<T>(Action<T> socket)
        where T : GraphLogic, new()
    {
        var node = new T();
        socket(node);
        return node;
    }

    /// <summary>The outputs that are true, in the order in which the node declares them.</summary>
    public static string Outputs(GraphLogic node) =>
        string.Join(" ", node.GetType().GetProperties().Where(output => output.GetValue(node) is true).Select(output => output.Name));
}
