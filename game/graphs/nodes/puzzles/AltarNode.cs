namespace Lantern.Graphs;

/// <summary>Does something with an altar. A name wins over an object here.</summary>
public abstract class AltarNode : GraphLogic
{
    public bool Out => true;

    protected static Altar? Find(SceneObject? obj, string objectName)
    {
        var found = ObjectOf(obj, objectName);
        var altar = found?.Get<Altar>();
        if (found == null)
            GraphDebug.Error("Object not specified!");
        else if (altar == null)
            GraphDebug.Error("No altar component in this object!");
        return altar;
    }

    protected static SceneObject? ObjectOf(SceneObject? obj, string name) => name == "" ? obj.OrNull() : Lookup.Indexed(name)?.Object;
}
