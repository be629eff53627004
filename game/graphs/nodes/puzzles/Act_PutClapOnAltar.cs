namespace Lantern.Graphs;

public sealed class Act_PutClapOnAltar : AltarNode
{
    public void In(SceneObject? obj, string objectName, int index) => Find(obj, objectName)?.PutClap(index);
}
