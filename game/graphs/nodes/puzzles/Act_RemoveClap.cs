namespace Lantern.Graphs;

public sealed class Act_RemoveClap : AltarNode
{
    public void In(SceneObject? obj, string objectName) => Find(obj, objectName)?.RemoveClap();
}
