namespace Lantern.Graphs;

[Palette("_QEV/Scene/ep7", "SCN0 Remove Clap From Altar")]
public sealed class Act_RemoveClap : AltarNode
{
    public void In(SceneObject? obj, string objectName) => Find(obj, objectName)?.RemoveClap();
}
