namespace Lantern.Graphs;

/// <summary>Shows or hides an object for as long as the room is loaded; what it remembers stays as it is.</summary>
public abstract class VisibilityNode(bool visible) : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? obj, string ObjectName)
    {
        obj = obj.OrNull();
        FloatingText? text = null;
        if (obj == null && ObjectName != "")
        {
            obj = Lookup.Indexed(ObjectName)?.Object;
            text = obj?.Get<FloatingText>();
            obj ??= FindCharacter(ObjectName);
        }
        obj?.Get<Renderer>()?.Enabled = visible;
        obj?.Get<Collider>()?.Enabled = visible;
        text?.Enabled = visible;
    }

    static SceneObject? FindCharacter(string name)
    {
        GraphDebug.Warning("The object is not indexable. Checking if the object is a character");
        var character = GameManager.Instance.Characters.Find(name)?.Object;
        if (character == null)
            GraphDebug.Error("The object is not a character either.");
        return character;
    }
}
