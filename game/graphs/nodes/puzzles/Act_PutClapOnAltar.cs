namespace Lantern.Graphs;

[Palette("_QEV/Scene/ep7", "SCN0 Put Clap On Altar")]
public sealed class Act_PutClapOnAltar : AltarNode
{
    public void In(SceneObject? obj, string objectName, int index) => Find(obj, objectName)?.PutClap(index);
}
