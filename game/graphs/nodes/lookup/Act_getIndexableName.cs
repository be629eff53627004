/*
 * Reads the ItemName of an object's IndexableItem for the graph. The name is emptied first, so a
 * missing object, or one that is not indexable, gives an empty text and a warning.
 */
namespace Lantern.Graphs;

/// <summary>The name under which an object is known.</summary>
[Palette("_QEV/Indexable", "IDX0 Get Indexable Name")]
public sealed class Act_getIndexableName : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? instance, out string name)
    {
        name = "";
        if (instance.OrNull() == null)
            GraphDebug.Warning("There is no game object attached!");
        else if (instance!.Get<IndexableItem>() is { } item)
            name = item.ItemName;
        else
            GraphDebug.Warning("The game object is not an indexable item!!");
    }
}
